using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>Short cries of friends in their own voices, for the moments in which nobody speaks.</summary>
public static class Cries
{
    /// <summary>So many seconds after a cry all are quiet.</summary>
    private const double Quiet = 5;

    private static readonly Lazy<ILookup<(Cry, Speaker), string>> s_words = new(static () =>
        SoundSheet.Of(typeof(Cries).Assembly, nameof(Cries)).Speech.ToLookup(static line => (Enum.Parse<Cry>(line.Key), line.Speaker), static line => line.Text));

    /// <summary>
    /// Lets a friend call out, and gives the length in seconds. The next line cuts it off, so wait for it: <c>await Pause(friend.Call(Cry.Thanks))</c>.
    /// Whoever may not call is silent, and that gives 0: while somebody speaks, right after another cry, and each second time with the same one.
    /// </summary>
    public static float Call(this ISkeletonView friend, Cry cry)
    {
        var game = Game.Current;
        if (game.Services.Find<LoadedSounds>() is not { } sounds || SoundManager.Instance.IsPlayingNar || game.Clock.Time < sounds.LastCry?.Time + Quiet)
            return 0;
        var speaker = Voice.Of(friend);
        var isAgain = sounds.LastCry is { } last && (last.Speaker, last.Cry) == (speaker, cry);
        sounds.LastCry = isAgain ? null : (speaker, cry, game.Clock.Time);
        return isAgain ? 0 : friend.CallInTurn(cry);
    }

    /// <summary>The same where each of several friends calls out, one after the other.</summary>
    public static float CallInTurn(this ISkeletonView friend, Cry cry)
    {
        var line = LineOf(Voice.Of(friend), cry);
        SoundManager.Instance.PlayNar(line);
        SpokenLine.MoveLips(friend, line);
        return line.Length;
    }

    /// <summary>A cry for those who are in no lecture, or call out together. Whether it may be heard now is for the caller to know.</summary>
    public static SoundClip LineOf(Speaker speaker, Cry cry)
    {
        var game = Game.Current;
        return game.Services.Get<SoundStock>().SpeechSoon(game.Random.Pick([.. s_words.Value[(cry, speaker)]]), speaker);
    }
}
