namespace Tovana.Modules.MindSet;

/// <summary>
/// Encourages the child: with every third wrong answer, when nothing has happened for a while, and now and then after a right one. It never speaks over a narration,
/// and not after the lecture's end.
/// </summary>
public sealed class MindSet : IDisposable
{
    /// <summary>Whoever has made so many mistakes is shown the way.</summary>
    public const int FirstHelp = 6;

    private const int FailsBetweenLines = 3, FailsBetweenHelps = 3;

    /// <summary>What was said last: nobody hears the same twice in a row.</summary>
    private string _said = "";

    /// <summary>The wrong answers since the last reset.</summary>
    public int FailCnt { get; set; }

    /// <summary>Whether a child with so many wrong answers is to be shown the way: at the 6th, 9th, 12th.</summary>
    public static bool NeedsHelp(int failCount) => failCount >= FirstHelp && failCount % FailsBetweenHelps == 0;

    /// <summary>Counts a wrong answer; gives the length of the line that it leads to, or 0.</summary>
    public float Fail() => PlayFailSound(++FailCnt);

    /// <summary>Says what belongs to this many wrong answers.</summary>
    public float PlayFailSound(int failCount) =>
        failCount < 1 || failCount % FailsBetweenLines != 0 ? 0 : Play(failCount == FailsBetweenLines ? CommonSound_SoundKey.MindSet_Fail1 : CommonSound_SoundKey.MindSet_Fail2);

    /// <summary>Speaks to a child who does nothing; gives the line's length, or 0.</summary>
    public float WhatAreYouDoingNow() => Play(CommonSound_SoundKey.MindSet_5Sec);

    /// <summary>A glad word for a right answer after which others are missing, now and then.</summary>
    public void Praise()
    {
        if (Game.Current.Random.Range(0, 2) == 0)
            Play(CommonSound_SoundKey.MindSet_Good);
    }

    public void Reset() => FailCnt = 0;

    public void Dispose() { }

    private float Play(NumberedKeys keys)
    {
        if (GameDataManager.Instance.IsCurrentEntryCompleted.CurrentValue)
        {
            FWDebug.LogWarning("The lecture is over: nobody is encouraged any more.");
            return 0;
        }
        if (SoundManager.Instance.IsPlayingNar)
            return 0;
        var next = Game.Current.Random.Range(0, keys.Count);
        _said = keys[keys[next] == _said ? (next + 1) % keys.Count : next];
        return SoundLoader.PlayFromKey(_said);
    }
}
