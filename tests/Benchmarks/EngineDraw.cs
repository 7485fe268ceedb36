/*
 * Times the drawing of a warmed-up field into a picture recorder, and counts the bytes a draw
 * leaves behind on a canvas that paints nothing. The field steps between draws, outside both
 * figures.
 */
using SkiaSharp;

/// <summary>The processor's part of drawing a full field: recorded, not painted.</summary>
static class EngineDraw
{
    const int Draws = 1000;

    public static double Milliseconds()
    {
        using var field = new Field();
        using var recorder = new SKPictureRecorder();
        return Median.Of(Draws, () =>
        {
            field.Draw(recorder.BeginRecording(new(0, 0, Field.Width, Field.Height)));
            recorder.EndRecording().Dispose();
        }, field.Step);
    }

    public static double Bytes()
    {
        using var field = new Field();
        return Garbage.Of(Draws, field.Draw, field.Step);
    }
}
