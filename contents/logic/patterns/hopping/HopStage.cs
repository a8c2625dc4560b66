namespace Tovana.Contents.Logic.Patterns;

/// <summary>Somebody hops from tile to tile as far as a gap. The child finds what belongs there, and the way leads on to a chest.</summary>
public sealed class HopStage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const float HopHeight = 70, HopSeconds = 0.45f, GiftHeight = 190, GiftSeconds = 0.5f, GlideSeconds = 0.5f, PuffSeconds = 0.3f, MoanAfter = 0.3f, FadeSeconds = 0.5f, AskSeconds = 2, GrowSeconds = 0.4f, Growth = 1.2f, ComesFrom = 330, ComeSeconds = 0.9f, IdleSeconds = 2;

    public HopSounds sounds = null!;

    /// <summary>Who hops, and the same one with what is in the chest.</summary>
    public SkeletonRenderer hero = null!, dressed = null!;

    /// <summary>The row without the missing tile, and where the feet are on each, the gap and the place beside the chest included.</summary>
    public Node[] tiles = [];
    public Vector2[] steps = [];

    public int gap;

    /// <summary>The seconds before somebody comes.</summary>
    public float startsAfter;

    /// <summary>The seconds in which one still sees the other choices after the right one, which grows then.</summary>
    public float choicesStay;

    /// <summary>What marks the gap, and the tile that fills it.</summary>
    public Node mark = null!, missing = null!;

    public SkeletonRenderer chest = null!;
    public Node gift = null!;

    /// <summary>The first stage's welcome, the row with its question, where to look after a wrong answer, and the end.</summary>
    public string hi = "", told = "", hint = "", thanks = "";

    private ParticleSystem _right = null!, _joy = null!, _smoke = null!;

    Node IShowsOnCard.OnCard => hero.Node;

    protected override float RestSeconds => 0.3f;

    // Where the choices stay for a moment, the words do, too.
    protected override bool HearsOut => choicesStay > 0;

    protected override void OnCreate()
    {
        base.OnCreate();
        (_right, _joy, _smoke) = (Node.Effect(Particles.Stars), Node.Effect(Particles.Clear), Node.Effect(Particles.Puff));
        // The one who has just sailed by with the land isn't to be seen twice.
        hero.Node.IsSwitchedOn = missing.IsSwitchedOn = mark.IsSwitchedOn = gift.IsSwitchedOn = dressed.Node.IsSwitchedOn = false;
        Array.ForEach(tiles, static tile => OnlyShown.Add(tile, OnlyShown_SoundKey.Row));
        OnlyShown.Add(mark, OnlyShown_SoundKey.Gap);
    }

    protected override async Task Appear()
    {
        await Pause(startsAfter);
        var place = hero.Node.Position;
        hero.Node.IsSwitchedOn = true;
        hero.Node.Position -= new Vector3(ComesFrom, 0, 0);
        var comes = hero.Node.JumpTo(place, HopHeight / 2, ComeSeconds, hops: 2).Finished(Visit);
        SoundLoader.PlaySfxFromKey(sounds.Hop);
        await Pause(ComeSeconds / 2);
        SoundLoader.PlaySfxFromKey(sounds.Hop);
        await comes;
        // One sees at once what it wants.
        var said = hi.Length > 0 ? Say(hi) : Task.CompletedTask;
        await HopTo(steps[..gap]);
        Blink(sounds.Blink, mark).Forget();
        await Pause(AskSeconds);
        await said;
        BeginTask(told, [.. tiles[..gap], mark]);
        await ShowChoices(sounds.Choice);
        if (sounds.Sigh.Length > 0)
            Idle().Forget();
    }

    /// <summary>Who waits stands still or looks about, as chance will have it, and is heard in some of the latter cases.</summary>
    private async Task Idle()
    {
        while (true)
        {
            await Pause(IdleSeconds);
            if (Interact is not { CanInteract: true } || hero.State.Current()?.Is("idle") != true || Game.Random.Chance(0.5f))
                continue;
            if (Game.Random.Chance(0.5f))
                SoundLoader.PlaySfxFromKey(sounds.Sigh);
            await Pause(hero.State.PlayOnce("curious").Duration);
        }
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(sounds.Wrong);
        Moan().Forget();
        choice.SayNo();
        hero.State.PlayOnce("wrong");
        await Explain(hint, tiles[..gap]);
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(sounds.Right);
        SoundLoader.PlaySfxFromKey(sounds.Cheer);
        hero.State.PlayOnce("correct");
        Burst(choice);
        mark.IsSwitchedOn = false;
        ClearAway(choice).Forget();
        if (choicesStay > 0)
            choice.ScaleTo(choice.LocalScale * Growth, GrowSeconds);
        else
            await Pause(FadeSeconds);
        await missing.PopUp(GlideSeconds).Finished(Visit);
        _right.PlayOnce(missing.Position);
        await HopTo(steps[gap..]);
        await OpenChest();
        await Say(thanks);
    }

    private async Task ClearAway(Node right)
    {
        await Pause(choicesStay);
        HideOthers(right);
        right.ExFadeActive(false, FadeSeconds);
    }

    /// <summary>One hears first that it was wrong.</summary>
    private async Task Moan()
    {
        await Pause(MoanAfter);
        SoundLoader.PlaySfxFromKey(sounds.Oh);
    }

    private async Task HopTo(Vector2[] places)
    {
        foreach (var place in places)
        {
            SoundLoader.PlaySfxFromKey(sounds.Hop);
            hero.State.PlayOnce("jump");
            await hero.Node.JumpTo(Node.ToWorld(new Vector3(place, 0)), HopHeight, HopSeconds).Finished(Lifetime.Token);
        }
    }

    private Task Glide(Node thing, Vector3 to, float size)
    {
        thing.ScaleTo(thing.LocalScale * size, GlideSeconds);
        return thing.MoveTo(to, GlideSeconds).Ease(Ease.OutBack).Finished(Lifetime.Token);
    }

    /// <summary>What is in it comes out, and is put on.</summary>
    private async Task OpenChest()
    {
        SoundLoader.PlaySfxFromKey(sounds.Open);
        chest.State.Set(0, "open");
        gift.PopUp(GiftSeconds);
        await gift.MoveYTo(gift.Position.Y + GiftHeight, GiftSeconds).Finished(Lifetime.Token);
        SoundLoader.PlaySfxFromKey(sounds.Joy);
        _joy.PlayOnce(gift.Position);
        var body = hero.Bone("body").Position;
        await Glide(gift, body, 0.5f);
        gift.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(sounds.Smoke);
        _smoke.PlayOnce(body);
        chest.Node.ExFadeActive(false, FadeSeconds);
        await Pause(PuffSeconds);
        (dressed.Node.Position, dressed.Node.IsSwitchedOn, hero.Node.IsSwitchedOn) = (hero.Node.Position, true, false);
        dressed.State.Set(0, "clear", loop: true);
        _right.PlayOnce(body);
    }
}
