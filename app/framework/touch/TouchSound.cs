using Tovana.Common.Script.Manager.Sound;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Whatever a child touches can be heard, also where a lecture has no sound of its own for that.</summary>
internal static class TouchSound
{
    /// <summary>Does what a touch brings, and is heard unless that was.</summary>
    public static void With(Action answer) => With(answer, Play);

    /// <summary>Does what comes of letting go of something beside all places, and is heard softly unless that was: it goes home.</summary>
    public static void WithSlip(Action answer) => With(answer, static () => SoundManager.Current?.CommonPlayFromKey(CommonSoundType.MN509_02_OBJECTDROP, CommonSoundVolume.MN509_02_OBJECTDROP));

    public static void Play() => SoundManager.Current?.CommonPlayFromKey(CommonSoundType.MN607_13_TOUCH, CommonSoundVolume.MN607_13_TOUCH);

    private static void With(Action answer, Action play)
    {
        var (sound, isHeard) = (Game.Current.Sound, false);
        sound.Started += Hear;
        try
        {
            answer();
        }
        finally
        {
            sound.Started -= Hear;
        }
        if (!isHeard)
            play();

        void Hear(Playback started) => isHeard = true;
    }
}
