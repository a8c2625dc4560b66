namespace Tovana.Contents.Logic.LD406;

/// <summary>Two bushes part a little, and a bit of an animal is to be seen. The child finds out who hides there.</summary>
public sealed class LD406_Stage : WatchStage
{
    private const float MoveSeconds = 1, FarAway = 1300, CheerSeconds = 1.2f, PuffSeconds = 0.5f, PeekSeconds = 1, HoldsBreath = 0.7f, Calling = 1.2f;

    public Node leftBush = null!, rightBush = null!;
    public SkeletonRenderer animal = null!;

    /// <summary>How far each bush goes aside at first.</summary>
    public float gap;

    /// <summary>What the animal calls.</summary>
    public string call = "";

    /// <summary>The seconds until it calls, once the bushes open.</summary>
    public float callAfter;

    private ParticleSystem _smoke = null!;
    private float _left, _right;

    protected override (string Card, string Wrong, string Right) Sounds { get; } = (LD406_SoundKey.example, LD406_SoundKey.fail, LD406_SoundKey.good);

    protected override Node Seen => animal.Node;

    protected override bool AsksLast => true;

    protected override float FirstSize => 0.7f;

    protected override void OnCreate()
    {
        base.OnCreate();
        _smoke = Node.Effect(Particles.Puff, order: 40);
        (_left, _right) = (leftBush.LocalPosition.X, rightBush.LocalPosition.X);
        OnlyShown.Add(leftBush, LD406_SoundKey.bushes);
        OnlyShown.Add(rightBush, LD406_SoundKey.bushes);
        // Whoever asks may be pink, too.
        OnlyShown.Add(hero.Node, LD406_SoundKey.notMe);
        OnlyShown.Add(animal.Node, LD406_SoundKey.thereItIs);
    }

    protected override async Task Watch()
    {
        hero.Rest(Visit).Forget();
        Say(hi).Forget();
        await Part(_left - gap, _right + gap);
        await Pause(PeekSeconds);
    }

    protected override async Task Wrong(Node choice)
    {
        var answer = base.Wrong(choice);
        await Pause(PuffSeconds);
        _smoke.PlayOnce(animal.Node.Position);
        SoundLoader.PlaySfxFromKey(LD406_SoundKey.farty);
        await answer;
    }

    protected override async Task Reveal()
    {
        await Pause(HoldsBreath);
        await Part(-FarAway, FarAway);
        Act("clear");
        await Pause(callAfter - MoveSeconds);
        SoundLoader.PlaySfxFromKey(call);
        animal.State.PlayOnce("clear");
        await Pause(CheerSeconds);
        await Say(smile);
        // The last bushes stay open.
        if (IsLastStage)
            return;
        answers[0].ExFadeActive(false, 0.5f);
        await Part(_left, _right);
    }

    protected override Task ShowWay(CancellationToken token) => new ScaleGuide(choices, Calling).Start(token);

    private Task Part(float left, float right)
    {
        SoundLoader.PlaySfxFromKey(LD406_SoundKey.bush);
        leftBush.MoveXTo(left, MoveSeconds);
        rightBush.MoveXTo(right, MoveSeconds);
        return Pause(MoveSeconds);
    }
}
