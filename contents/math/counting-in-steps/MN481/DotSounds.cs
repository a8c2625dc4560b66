namespace Tovana.Contents.Math.MN481;

/// <summary>What all lectures with dots to join have in their sound tables.</summary>
public static class DotSounds
{
    public const string Dot = "mn617_bubblepop_5", Count = "mn607_08_pop", Goal = "lr402_05_blink", Wrong = "ld401_03_fail";
}
