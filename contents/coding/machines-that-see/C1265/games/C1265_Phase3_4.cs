namespace Tovana.Contents.Coding.C1265;

/// <summary>Fresh from the oven: the child tastes what was baked, and says whether it likes it. Bread sticks to the mouth in the mirror.</summary>
public sealed class C1265_Phase3_4 : C1265_Game
{
    private const int Mouth = 94;
    private const float LookSeconds = 1, BiteSeconds = 0.35f, ChewSeconds = 0.7f, TasteSeconds = 0.9f, RestSeconds = 0.5f, RainSeconds = 5, FallSeconds = 3, RemedySeconds = 4, Below = -900;

    public FaceMirror mirror = null!;

    public SpriteRenderer bread = null!, remedy = null!;
    public SkeletonRenderer jake = null!;
    public Node likeButton = null!, hateButton = null!;
    public ParticleSystem doneEatingParticle = null!, likeEffect = null!;

    private Bites _bites = new();
    private Bread? _currentBread;
    private bool _isComing, _isServed;

    protected override async Task<bool> FindChild()
    {
        _isServed = false;
        (bread.Node.IsSwitchedOn, remedy.Node.IsSwitchedOn, likeButton.IsSwitchedOn, hateButton.IsSwitchedOn) = (false, false, false, false);
        mirror.lostNarration = C1265_SoundKey.kr_c1265_na3_04;
        await Task.WhenAll(mirror.Open(c1265Share.cameraPermissionChecker), Pause(LookSeconds));
        return mirror.HasCamera;
    }

    protected override async Task Introduce()
    {
        // The baker tastes it first.
        jake.State.Set(0, "eat", loop: true);
        for (var bites = 0; bites < 2; bites++)
        {
            SoundLoader.PlaySfxFromKey(C1265_SoundKey.Bite);
            await Pause(TasteSeconds);
        }
        jake.State.Set(0, "talk", loop: true);
        await Say(C1265_SoundKey.kr_c1265_na3_35);
        jake.State.Set(0, "idle", loop: true);
    }

    protected override async Task Play()
    {
        var served = _currentBread = Bread.All.Where(one => one != _currentBread).ToArray().ExPick();
        bread.Sprite = new Sprite(served.After(0));
        bread.Node.IsSwitchedOn = true;
        if (HasPlayed)
            bread.Node.PopUp();
        else
            await Serve();
        _isServed = true;
        Stage.GiveTask(C1265_SoundKey.kr_c1265_na3_37);
        for (var bites = 1; bites <= Bread.Bites; bites++)
        {
            // A mouth that was open before doesn't count.
            _bites = new();
            await Choose(bread.Node);
            await Bite();
            if (bites < Bread.Bites)
                bread.Sprite = new Sprite(served.After(bites));
        }
        _isServed = bread.Node.IsSwitchedOn = false;
        doneEatingParticle.PlayOnce(bread.Node.Position);
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.Found);
        await Pause(LookSeconds);
        await Ask(served);
    }

    protected override void OnUpdate()
    {
        var mouth = mirror.PlaceOf(Mouth);
        if (!_isComing && mouth is { } place)
            bread.Node.LocalPosition = new(place, 0);
        // Without a mouth there is nothing to which it could stick.
        if (_isServed)
            bread.Node.IsSwitchedOn = mouth is not null;
        if (mirror.Face is { } face && _bites.See(face))
            Take(bread.Node);
    }

    protected override void OnExit()
    {
        likeEffect.Stop(clear: true);
        mirror.Close();
        base.OnExit();
    }

    /// <summary>The first one comes up from below to the mouth.</summary>
    private async Task Serve()
    {
        _isComing = true;
        var mouth = mirror.PlaceOf(Mouth) ?? default;
        bread.Node.LocalPosition = new(mouth.X, Below, 0);
        await bread.Node.MoveLocalTo(mouth, LookSeconds).Finished(Visit);
        _isComing = false;
    }

    private async Task Bite()
    {
        await Pause(BiteSeconds);
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.Bite);
        await Pause(ChewSeconds);
    }

    /// <summary>Did the child like it?</summary>
    private async Task Ask(Bread eaten)
    {
        foreach (var button in new[] { likeButton, hateButton })
        {
            button.IsSwitchedOn = true;
            button.PopUp();
        }
        Stage.GiveTask(C1265_SoundKey.kr_c1265_na3_38);
        var isLiked = await Choose(likeButton, hateButton) == likeButton;
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0262_01_waterpop);
        (likeButton.IsSwitchedOn, hateButton.IsSwitchedOn) = (false, false);
        await Pause(RestSeconds);
        if (isLiked)
        {
            jake.State.PlayOnce("cheer");
            SoundLoader.PlaySfxFromKey(C1265_SoundKey.mn619_bulbtree_5);
            likeEffect.Settings = Rain(eaten.Whole);
            likeEffect.PlayOnce();
            await Task.WhenAll(Say(C1265_SoundKey.kr_c1265_na3_39), Pause(RainSeconds));
            await Pause(LookSeconds);
            return;
        }
        jake.State.PlayOnce("curious");
        remedy.Sprite = new Sprite(eaten.Remedy);
        remedy.Node.IsSwitchedOn = true;
        remedy.Node.PopUp();
        SoundLoader.PlaySfxFromKey(eaten.RemedySound);
        await Pause(eaten.SoundSeconds);
        await Task.WhenAll(Say(eaten.HateLine), Pause(RemedySeconds));
        remedy.Node.IsSwitchedOn = false;
        await Pause(LookSeconds);
    }

    private static ParticleSettings Rain(Picture bread) => Particles.Snow with
    {
        Looks = [bread],
        Colors = [Color.White],
        Loops = false,
        Duration = RainSeconds - FallSeconds,
        Rate = 16,
        RunsAhead = 0,
        Life = (2.6f, FallSeconds),
        Size = (80, 120),
        Speed = (420, 560),
    };
}
