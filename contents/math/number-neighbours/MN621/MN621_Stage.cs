namespace Tovana.Contents.Math.MN621.Scripts;

/// <summary>The child throws a die, and Vovev hops as many islands on, until a present is reached. Nothing can be wrong.</summary>
public sealed class MN621_Stage : HoppingStage
{
    private const float FlySeconds = 2, SpinSeconds = 1, BlownHeight = 900;

    /// <summary>How often each side of the die comes up, beginning with 1.</summary>
    private static readonly float[] s_weights = [1, 1, 1, 2, 3, 3];

    public Die dice = null!;

    /// <summary>Islands on which one doesn't stay: where one is taken, and the sign that tells of it.</summary>
    public Dictionary<int, (int To, Node Sign)> boosterZone = [];
    public SkeletonRenderer giftBox = null!;

    /// <summary>What is in the box.</summary>
    public Node prize = null!;
    public ParticleSystem fireWork = null!;

    protected override (string Leap, string Landing) HopSounds => (MN621_SoundKey.mn621_rabbit_bounce, MN621_SoundKey.mn621_landing);

    protected override async Task Run()
    {
        hero.Figure.State.PlayOnce("greeting");
        await Say(IsFirstStage ? MN621_SoundKey.kr_mn621_na_01 : MN621_SoundKey.NextRow);
        dice.Node.IsSwitchedOn = true;
        dice.Node.Pulse(1.1f, 0.5f, 2);
        BeginTask(MN621_SoundKey.kr_mn621_na_02);
        while (AreaNumber != islands.Last)
        {
            await Touch(dice.Node, MN621_SoundKey.kr_mn621_na_02);
            await ThrowDice();
            dice.Node.Pulse(1.1f, 0.5f, 2);
        }
        await ClearStage();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        dice.Node.IsSwitchedOn = false;
        prize.LocalScale = default;
    }

    private async Task ThrowDice()
    {
        Line.Clear();
        var face = RandomUtil.ChooseWithProbabilities(s_weights) + 1;
        SoundLoader.PlaySfxFromKey(MN621_SoundKey.mn621_dice);
        await dice.Roll(face);
        for (var hop = 1; hop <= face && AreaNumber < islands.Last; hop++)
        {
            var count = hop;
            Line.Words = _ => $"{count}";
            await Hop(hop);
        }
        var said = SayNumber(AreaNumber, Here.Number);
        var staysHere = !boosterZone.TryGetValue(AreaNumber, out var zone);
        if (staysHere && AreaNumber < islands.Last)
        {
            // The dice can be thrown again meanwhile.
            said.Forget();
            return;
        }
        await said;
        if (!staysHere)
            await (zone.To > AreaNumber ? FlyOn(zone.To) : BlowBack(zone.To, zone.Sign));
    }

    private async Task FlyOn(int to)
    {
        await Say(MN621_SoundKey.kr_mn621_mn_01_2);
        SoundLoader.PlaySfxFromKey(MN621_SoundKey.mn621_rocket);
        Follow(islands[to], FlySeconds);
        await hero.Rocket(islands[to].Landing.Position, FlySeconds);
        await Arrive(to);
    }

    /// <summary>A wind blows only once, so that nobody is held up for long.</summary>
    private async Task BlowBack(int to, Node sign)
    {
        boosterZone.Remove(AreaNumber);
        Line.Clear();
        SoundLoader.PlaySfxFromKey(MN621_SoundKey.mn621_disappear);
        sign.Pulse(1.6f, SpinSeconds);
        hero.Figure.State.Set(0, "surprise");
        hero.Node.SpinBy(-720, SpinSeconds);
        await hero.Node.MoveYTo(BlownHeight, SpinSeconds).Ease(Ease.InQuad).Finished(Visit);
        sign.IsSwitchedOn = false;
        Follow(islands[to], SpinSeconds);
        await Say(MN621_SoundKey.Wind);
        SoundLoader.PlaySfxFromKey(MN621_SoundKey.mn621_parachute);
        await hero.Parachute(islands[to].Landing.Position);
        await Arrive(to);
    }

    private async Task Arrive(int number)
    {
        Line.StandAt(number - islands.First);
        Land();
        await SayNumber(AreaNumber, Here.Number);
    }

    private async Task ClearStage()
    {
        dice.Node.IsSwitchedOn = false;
        LookAt(giftBox.Node.Position.X - 200, 0.8f);
        hero.Figure.State.PlayOnce("leap");
        SoundLoader.PlaySfxFromKey(HopSounds.Leap);
        await hero.Node.JumpTo(giftBox.Node.Position - new Vector3(230, 0, 0), 220, 0.8f).Finished(Visit);
        giftBox.State.Set(0, "open");
        prize.PopUp();
        hero.Figure.State.Set(0, "clear", loop: true);
        fireWork.PlayOnce(giftBox.Node.Position + new Vector3(0, 150, 0));
        SoundLoader.PlaySfxFromKey(MN621_SoundKey.mn407_05_firecrackerbang);
        await Say(MN621_SoundKey.Reached.Of(islands.Last));
        await Say(MN621_SoundKey.kr_mn621_mn_02_2);
        CompleteStage();
    }
}
