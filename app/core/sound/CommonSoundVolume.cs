namespace Tovana.Common.Script.Manager.Sound;

/// <summary>How loud the sounds of <see cref="CommonSoundType"/> are meant to be.</summary>
public static class CommonSoundVolume
{
    public const float MN607_13_TOUCH = 0.6f;
    public const float MN509_02_OBJECTDROP = 0.6f;
    public const float MN607_08_POP = 0.6f;
}
