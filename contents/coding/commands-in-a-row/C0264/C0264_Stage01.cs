namespace Tovana.Contents.Coding.C0264;

/// <summary>The child hangs the tools back into their rows. Then one sees, and hears, which row is the longest.</summary>
public sealed class C0264_Stage01 : BakerStage
{
    private const float CountSeconds = 0.5f;

    private static readonly string[] s_steps = [C0264_SoundKey.ObjectGraphActive1Step, C0264_SoundKey.ObjectGraphActive2Step, C0264_SoundKey.ObjectGraphActive3Step, C0264_SoundKey.ObjectGraphActive4Step];

    public IReadOnlyList<C0264_Stage01Item> items = [];

    /// <summary>The rows, in the order in which they are counted: the shortest first.</summary>
    public IReadOnlyList<DropPlace> rows = [];

    protected override bool CountsSlips => true;

    protected override bool KeepsMistakes => false;

    protected override bool RepeatsExample => true;

    protected override Picture? Missing => items.FirstOrDefault(static item => item.IsLoose)?.Node.Get<SpriteRenderer>()?.Sprite?.Picture;

    protected override void OnCreate()
    {
        foreach (var item in items)
            item.Dropped += drop => Judge(item, drop);
    }

    protected override Task Run()
    {
        GiveTask(C0264_SoundKey.kr_c0264_mini_07, [.. rows.Reverse().Select(static row => row.Node)]);
        ShowStep(ShowOverAndOver);
        return Task.CompletedTask;
    }

    private void Judge(C0264_Stage01Item item, Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            SoundLoader.PlaySfxFromKey(Chart_SoundKey.GraphUnitActive);
            item.Node.ShakeTurn(10);
            Clap();
            if (rows.All(static row => !row.IsFree))
                Finish().Forget();
        }
        else
            MissAndHelp(C0264_SoundKey.c0263_11_blockfail, mini, item.whereItHangs);
    }

    private async Task Finish()
    {
        CloseTurn();
        await Pause(1);
        foreach (var row in rows)
        {
            foreach (var (i, tool) in row.Pieces.Index())
            {
                SoundLoader.PlaySfxFromKey(s_steps[i]);
                ((C0264_Stage01Item)tool).Light();
                await Pause(CountSeconds);
            }
            await Pause(CountSeconds);
        }
        await ExplainGroups(C0264_SoundKey.kr_c0264_mini_11_1, [.. rows.Select(static row => row.Pieces.Select(static piece => piece.Node))]);
        await Pause(CountSeconds);
        foreach (var tool in rows[^1].Pieces)
            tool.Node.Pulse();
        await Tell(C0264_SoundKey.kr_c0264_mini_18);
        CompleteStage();
    }
}
