namespace Tovana.Contents.Math.MO578;

/// <summary>Three boxes of cookies: the child sees how many are in two of them and how many there are in all, and finds out the rest.</summary>
public sealed class MO578_HiddenPartStage : StageBase
{
    private const float CookieSeconds = 0.25f, FadeSeconds = 0.3f, EndSeconds = 1;
    private const int Asked = 1;

    public SkeletonRenderer baker = null!;
    public PartBox[] parts = [];

    /// <summary>The sign with the whole.</summary>
    public Node whole = null!;

    public NumberTray tray = null!;

    /// <summary>Wrong numbers to choose from.</summary>
    public int[] wrong = [];

    /// <summary>The keys: what the baker says, what is in the first and the last box, what is asked, and what all of it makes.</summary>
    public string opening = "", first = "", last = "", question = "", result = "";

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        baker.State.PlayOnce("greeting");
        await Say(opening);
        await Fill(parts[0], first);
        await Fill(parts[^1], last);
        await Task.WhenAll(parts.Select(static part => part.Box.Close()));
        parts[Asked].Ask();
        askedSum = $"{string.Join(" + ", parts.Select(static (part, i) => i == Asked ? "?" : $"{part.Amount}"))} = {parts.Sum(static part => part.Amount)}";
        whole.IsSwitchedOn = true;
        SoundLoader.PlayFromKey(Joining_SoundKey.mn607_08_pop);
        tray.Offer(parts[Asked].Amount, wrong, parts[Asked].Node);
        GiveTask(question, whole, parts[Asked].Node);
        await Find(tray, react: Regret(MO578_SoundKey.c0361_12_blockfail, baker), task: question);
        SoundLoader.PlayFromKey(MO578_SoundKey.d0262_04_smalldown);
        baker.State.PlayOnce("correct");
        await Pause(FadeSeconds);
        tray.Node.IsSwitchedOn = false;
        await Task.WhenAll(parts.Select(static part => part.Box.Open()));
        await Fill(parts[Asked], "");
        await Explain(result, [.. parts.Select(static part => part.Tag), whole]);
        if (!IsLastStage)
            SoundLoader.PlayFromKey(Joining_SoundKey.mn509_01_clear_repair);
        baker.State.Set(0, "clear", loop: true);
        await Pause(EndSeconds);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        whole.IsSwitchedOn = false;
        foreach (var cookie in parts.SelectMany(static part => part.Pieces))
            cookie.Node.IsSwitchedOn = false;
    }

    /// <summary>The cookies of a box appear one by one, and are told.</summary>
    private async Task Fill(PartBox part, string line)
    {
        await Appear(part);
        part.ShowAmount();
        Burst(part.Tag);
        if (line.Length > 0)
            await Say(line);
    }

    private async Task Appear(PartBox part)
    {
        foreach (var cookie in part.Pieces)
        {
            SoundLoader.PlayFromKey(MO578_SoundKey.ms606_block_drop_02);
            cookie.Node.IsSwitchedOn = true;
            cookie.Node.Pulse(1.3f, CookieSeconds);
            await Pause(CookieSeconds);
        }
    }
}
