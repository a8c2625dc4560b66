namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>How many seconds a child may hesitate before each hint.</summary>
public static class Hesitation
{
    public const float Usual = 7;

    /// <summary>Where there is little to think about: something is found, or a line is followed.</summary>
    public const float Short = 5;

    /// <summary>Where the child reckons, carries one thing after the other, or moves before a camera.</summary>
    public const float Long = 10;
}
