namespace Tovana.Contents.Math.MN605.Scripts;

/// <summary>Tens and ones lie on the left, numbers stand on the right: the child draws a line between those that are equal.</summary>
public sealed class MN605_Stage : StageBase
{
    private static readonly string[] s_tasks = [MN605_SoundKey.kr_mn605_na3_02, MN605_SoundKey.kr_mn605_na3_03, MN605_SoundKey.kr_mn605_na3_04];

    public LiveLine line = null!;
    public MN605_Pair[] pairs = [];
    public ParticleSystem correctParticle = null!, clearParticle = null!;

    protected override bool CountsSlips => true;

    protected override bool RingsAtEnd => true;

    protected override async Task Run()
    {
        line.StartsAt = thing => Of(thing) is { IsCompleted: false };
        // Whoever begins with the friend it likes best has drawn the same line.
        line.Joins = (from, to) => from != to && Of(from) == Of(to);
        line.AreMeant = (from, to) => (Of(from).Start == from) != (Of(to).Start == to);
        line.Began += _ => SoundLoader.PlaySfxFromKey(MN605_SoundKey.Draw[Index]);
        line.Joined += (from, _) => Connect(Of(from)).Forget();
        line.Missed += Fail;
        foreach (var pair in pairs)
        {
            line.Add(pair.Start);
            line.Add(pair.Goal);
            WhenTapped(pair.Goal, () =>
            {
                if (!line.Touch(pair.Goal))
                    Greet(pair);
            });
            WhenTapped(pair.Start, () =>
            {
                if (line.Touch(pair.Start))
                    return;
                SoundLoader.PlaySfxFromKey(MN605_SoundKey.Blocks);
                pair.Start.Pulse(1.08f);
            });
        }
        await Pause(0.5f);
        GiveTask(s_tasks[Index % s_tasks.Length]);
        if (IsFirstStage)
            ShowStepAfter(1);
    }

    private MN605_Pair Of(Node thing) => Array.Find(pairs, pair => pair.Start == thing || pair.Goal == thing)!;

    private static void Greet(MN605_Pair pair)
    {
        SpokenNumber.Say(pair.Number);
        pair.Friend.State.PlayOnce("greeting");
    }

    private async Task Connect(MN605_Pair pair)
    {
        Hit();
        pair.IsCompleted = true;
        var isLast = Array.TrueForAll(pairs, static pair => pair.IsCompleted);
        if (isLast)
            Interact!.CanInteract = false;
        SoundLoader.PlaySfxFromKey(MN605_SoundKey.Join[Index]);
        SoundLoader.PlaySfxFromKey(MN605_SoundKey.d0262_04_smalldown);
        correctParticle.PlayOnce(pair.Goal.Position);
        pair.Friend.State.PlayOnce("correct");
        pair.Goal.Pulse(1.2f);
        pair.Start.Pulse(1.08f);
        var said = SpokenNumber.Say(pair.Number);
        if (!isLast)
            return;
        await Pause(said + 0.5f);
        foreach (var one in pairs)
            one.Friend.State.Set(0, "clear", loop: true);
        await Say(Index % 2 == 0 ? MN605_SoundKey.kr_mn605_na3_05 : MN605_SoundKey.kr_mn605_na3_06);
        clearParticle.PlayOnce();
        await CompleteStage(MN605_SoundKey.mn401_02_stageclear);
    }

    private void Fail(Node from, Node? to)
    {
        SoundLoader.PlaySfxFromKey(MN605_SoundKey.mo523_02_back_02_01);
        SoundLoader.PlaySfxFromKey(MN605_SoundKey.c0261_09_vibration_02);
        from.SayNo();
        if (to is null)
        {
            MissAndReply("").Forget();
            return;
        }
        to.SayNo();
        var (one, other) = (Of(from), Of(to));
        foreach (var pair in new[] { one, other }.Where(pair => pair.Goal == from || pair.Goal == to))
            pair.Friend.State.PlayOnce("wrong");
        MissAndReply(Reason()).Forget();

        string Reason()
        {
            if (one.Start == from && other.Start == to)
                return MN605_SoundKey.NoNumber;
            if (one.Goal == from && other.Goal == to)
                return MN605_SoundKey.NoBlocks;
            var (blocks, number) = one.Start == from ? (one.Number, other.Number) : (other.Number, one.Number);
            // Whoever looks only at the last digit hears of the rods.
            if (blocks / 10 != number / 10)
                return blocks < 20 ? MN605_SoundKey.OneRod : MN605_SoundKey.TwoRods;
            return blocks < number ? MN605_SoundKey.FewerBlocks : MN605_SoundKey.MoreBlocks;
        }
    }
}
