namespace Tovana.Contents.Math.MO410;

/// <summary>Four friends bathe in two pools: first as many as the first pool says, then all the others.</summary>
public sealed class MO410_Stage : SharingStage
{
    /// <summary>Before the back of a pool, and behind its front.</summary>
    public const int InPool = 15;

    /// <summary>So long all splash in a full pool, until they wave; and so long a number stands out.</summary>
    private const float SplashSeconds = 1.2f, SignSeconds = 1;

    private static readonly Vector3 s_overHead = new(0, 210, 0);

    /// <summary>Now and then somebody looks about.</summary>
    private static readonly string[] s_rests = ["idle", "idle", "idle2"];

    public ParticleSystem splash = null!;

    /// <summary>The keys of what each friend says in the water.</summary>
    public IReadOnlyDictionary<LoosePiece, string> bathing = null!;

    protected override (string Taken, string Back, string Lies) Sounds => (MO410_SoundKey.mn607_13_touch, MO410_SoundKey.c0361_12_blockfail, MO410_SoundKey.mo410_watersplash_3);

    /// <summary>The key of what is said when the first pool is full. It depends on how many are left.</summary>
    private string Next => shares[1].Count switch
    {
        1 => MO410_SoundKey.OneIsLeft,
        2 => MO410_SoundKey.kr_mo410_na_02_b,
        _ => MO410_SoundKey.ThreeAreLeft,
    };

    protected override float SecondsUntilBack => 0.5f;

    protected override bool RingsAtEnd => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        (shares[1].Sign.IsSwitchedOn, total.IsSwitchedOn) = (false, false);
    }

    protected override bool MayTake(Share share) => share == shares[shares[0].IsFull ? 1 : 0];

    protected override async Task Run()
    {
        foreach (var piece in pieces)
            new[] { piece.Node.Get<SkeletonRenderer>()! }.Rest(s_rests, Visit).Forget();
        GiveTask(task, shares[0].Sign);
        await Pause(SoundLoader.GetAudioClipLengthFromKey(task));
        // Whoever has begun meanwhile can read the number.
        if (StageResult!.tryCount.Value > 0)
            return;
        shares[0].Sign.Pulse(1.2f);
        SpokenNumber.Say(shares[0].Count);
    }

    protected override void Welcome(LoosePiece piece, Share share)
    {
        var friend = piece.Node.Get<SkeletonRenderer>()!;
        friend.SortingOrder = InPool;
        friend.State.PlayOnce("clear");
        splash.PlayOnce(piece.Node.Position);
        friend.Node.MoveBy(new(0, -12), 0.9f).Ease(Ease.InOutSine).BackAndForth();
        SoundLoader.PlaySfxFromKey(MO410_SoundKey.mn401_13_laugh);
        // Nobody is taken out of the water again: it is too nice in there.
        disposer.Add(piece.Node.GetOrAdd<BeginDragTrigger>().Events.Subscribe(_ =>
        {
            friend.State.PlayOnce("greeting");
            SoundLoader.PlayFromKeyIfNonePlaying(bathing[piece]);
        }));
    }

    /// <summary>One pool comes after the other.</summary>
    protected override void Refuse(Drop drop) =>
        SoundLoader.PlayFromKeyIfNonePlaying(drop.Place is null ? "" : shares[0].IsFull ? MO410_SoundKey.Full : MO410_SoundKey.NotYet);

    protected override async Task GoOn(Share full)
    {
        await Pause(SplashSeconds);
        full.Sign.Pulse(1.2f);
        task = Next;
        TellAndAsk(() => Enjoy(full), task);
    }

    protected override async Task Finish()
    {
        await Pause(SplashSeconds);
        await Enjoy(shares[1]);
        await CountAloud(pieces.Select(static piece => piece.Node).OrderBy(static friend => friend.Position.X), apart: 0.75f);
        total.PopUp();
        await Pause(SignSeconds);
        await Explain(sum, [.. shares.Select(static share => share.Sign), total]);
        foreach (var piece in pieces)
            piece.Node.Get<SkeletonRenderer>()!.State.PlayOnce("clear");
        Node.Effect(Particles.Clear, order: 100).PlayOnce();
        await RingOut(MO410_SoundKey.mn509_01_clear_repair);
    }

    /// <summary>All in a full pool wave, and whoever came last tells what it is like in there.</summary>
    private async Task Enjoy(Share full)
    {
        foreach (var friend in full.place.Pieces)
        {
            friend.Node.Get<SkeletonRenderer>()!.State.PlayOnce("greeting");
            Node.Effect(Particles.Hearts, order: 45).PlayOnce(friend.Node.Position + s_overHead);
        }
        var told = bathing[full.place.Pieces[^1]];
        // Whoever is pulled just now says so already.
        await Task.WhenAll(SoundLoader.IsSaying(told) ? SoundLoader.Quiet(Visit) : Say(told), Shine(full.Sign));
    }

    /// <summary>The number of a full pool. That of the second one comes only now.</summary>
    private async Task Shine(Node sign)
    {
        if (!sign.IsSwitchedOn)
        {
            sign.PopUp();
            await Pause(SignSeconds);
        }
        SoundLoader.PlayFromKey(MO410_SoundKey.mn618_cutobject_1);
        Burst(sign);
        await Pause(SignSeconds);
    }
}
