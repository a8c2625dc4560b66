namespace Tovana.Contents.Math.MO646.Scripts;

/// <summary>The child tells how much is missing to ten, and how much is left then.</summary>
public sealed class MO646_Stage2 : StageBase
{
    private const int ResultPart = 4, LacksPart = 2;
    private const float Swelling = 1.15f, NextSeconds = 0.8f;

    private static readonly (string Right, string Wrong) s_sounds = (MO646_SoundKey.d0262_04_smalldown, MO646_SoundKey.c0361_12_blockfail);

    public FillTenRound round = null!;

    /// <summary>The whole sum.</summary>
    public Formula resultCount = null!;

    /// <summary>The blocks of both numbers.</summary>
    public Blocks countObject_1 = null!, countObject_4 = null!;

    /// <summary>What the first number lacks, what is left of the second one, and what that makes.</summary>
    public Formula countMark_2 = null!, countMark_4 = null!, countObject_5 = null!;

    /// <summary>They lead from each number to its blocks, and in the end to what both make together.</summary>
    public SplitLine lineObject1 = null!, lineObject3 = null!, lineObject4 = null!;

    public AnswerRow buttonRoot1 = null!, buttonRoot2 = null!;
    public SkeletonRenderer friend = null!;
    public ParticleSystem resultEffect1 = null!, resultEffect3 = null!;

    protected override bool KeepsMistakes => false;

    protected override float SecondsAfterMistake => 0;

    /// <summary>First what the box lacks, then what is left.</summary>
    protected override string AskedSum => (countMark_4.Node.IsSwitchedOn ? countMark_4 : countMark_2).Seen;

    protected override async Task Run()
    {
        friend.State.PlayOnce("greeting");
        await Say(round.Hello);
        await lineObject1.Draw();
        countObject_1.Node.Pulse(Swelling);
        await Pause(MathF.Max(NextSeconds, SpokenNumber.Say(round.First)));
        SoundLoader.PlayFromKey(MO646_SoundKey.mn618_poing_2);
        Appear(countMark_2);
        await Pause(NextSeconds);
        await Find(buttonRoot1, MO646_SoundKey.kr_mo646_na3_30, friend, s_sounds, countObject_1.Node);

        countMark_2.Show(LacksPart);
        var part = countObject_4.Split(round.Lacks);
        SoundLoader.PlayFromKey(FillTen_SoundKey.MM413_pluck_4);
        await countObject_1.Take([.. part.Children]);
        part.Destroy();
        resultEffect1.PlayOnce(countObject_1.Node.Position);
        await countMark_2.Read(Visit);

        await lineObject3.Draw();
        Appear(countMark_4);
        await Pause(NextSeconds);
        await Find(buttonRoot2, MO646_SoundKey.kr_mo646_na3_32, friend, s_sounds, countObject_4.Node);
        countMark_4.Show(ResultPart);
        resultEffect1.PlayOnce(countMark_4.Node.Position);
        await countMark_4.Read(Visit);

        await lineObject4.Draw();
        Appear(countObject_5);
        await Pause(NextSeconds);
        await countObject_5.Read(Visit);
        await resultCount.Read(Visit);
        friend.State.Set(0, "clear", loop: true);
        resultEffect3.PlayOnce();
        await CompleteStage(FillTen_SoundKey.MM413_cleaned_up_1);
    }

    protected override bool RingsAtEnd => true;

    protected override void OnCreate()
    {
        foreach (var line in new[] { lineObject1, lineObject3, lineObject4 })
            line.sound = MO646_SoundKey.mn618_poing_2;
        resultCount.Ask(ResultPart);
        countMark_2.Ask(LacksPart);
        countMark_4.Ask(ResultPart);
        foreach (var note in new[] { countMark_2, countMark_4, countObject_5 })
            note.Node.IsSwitchedOn = false;
    }

    private static void Appear(Formula note)
    {
        note.Node.IsSwitchedOn = true;
        note.Node.Pulse(Swelling);
    }
}
