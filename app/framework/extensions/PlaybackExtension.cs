using Tovana.Stock;

namespace Tovana.Common.Extensions;

public static class PlaybackExtension
{
    /// <summary>Whether somebody says something: a number that is read aloud is no answer, but a sum is.</summary>
    public static bool ExIsAnswer(this Playback sound) =>
        sound.Role == SoundRole.Voice && sound.Clip.IsSpeech && (sound.Clip.Name.Contains(' ') || !NumberWords.IsCounted(sound.Clip.Name));
}
