#!/bin/sh
# Makes the library's three sounds and its video from formulas alone. Needs ffmpeg.
set -e
cd "$(dirname "$0")/recordings"

# From 0 to 1 and back in ten seconds: one slow breath.
BREATH='(0.5-0.5*cos(2*PI*t/10))'
CHORD="0.12*(0.25+0.75*$BREATH)*(sin(2*PI*196*t)+0.7*sin(2*PI*246.9*t)+0.6*sin(2*PI*293.7*t))"
BELL='0.25*exp(-0.9*mod(t,5))*min(1,60*mod(t,5))*(sin(2*PI*392*t)+0.4*sin(2*PI*1058*t))'

sound() {
  ffmpeg -y -v error -f lavfi -i "$3" -t "$2" -af "afade=t=in:d=1,afade=t=out:st=$(($2 - 2)):d=2" \
    -ac 1 -ar 16000 -b:a 16k -bitexact "$1.mp3"
}
sound breath 60 "aevalsrc='$CHORD'"
sound bells 45 "aevalsrc='$BELL'"
sound rain 90 'anoisesrc=color=pink:amplitude=0.2:seed=1,lowpass=f=2500'

# A pale disc with a halo, which grows and shrinks with the breath on a purple ground.
EDGE='(55+60*(0.5-0.5*cos(2*PI*T/10))-hypot(X-W/2,Y-H/2))'
LIGHT="(0.8*clip($EDGE,0,1)+0.2*clip(($EDGE+45)/45,0,1))"
ffmpeg -y -v error -f lavfi -i 'color=s=360x640:r=20,format=gbrp' -f lavfi -i "aevalsrc='$CHORD'" -t 30 \
  -vf "geq=r='43+50*Y/H+138*$LIGHT':g='27+40*Y/H+154*$LIGHT':b='135+65*Y/H+53*$LIGHT',format=yuv420p" \
  -c:v libx264 -crf 28 -g 40 -c:a aac -ac 1 -ar 16000 -b:a 16k -movflags +faststart -bitexact breath.mp4
