namespace Tovana.Common.Script.Manager.Sound;

/// <summary>The keys of the sounds that can be played in every scene.</summary>
public static class CommonSoundType
{
    public const string MN607_13_TOUCH = "Entry/mn607_13_touch";
    public const string MN509_02_OBJECTDROP = "Entry/mn509_02_objectdrop";
    public const string MN607_08_POP = "Entry/mn607_08_pop";
}
