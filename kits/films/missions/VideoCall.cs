namespace Tovana.Modules.Common.Fennik;

/// <summary>Tells when the child sees itself in a film that is a video call.</summary>
public static class VideoCall
{
    internal const string Opens = "see yourself", Closes = "see the friend alone";

    /// <summary>From here on a frame shows the child, until the film ends.</summary>
    public static void SeeYourself(this Storyboard story) => story.Cue(Opens);

    /// <summary>The frame closes before the film ends.</summary>
    public static void SeeTheFriendAlone(this Storyboard story) => story.Cue(Closes);
}
