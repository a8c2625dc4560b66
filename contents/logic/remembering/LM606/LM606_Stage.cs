namespace Tovana.Contents.Logic.LM606;

/// <summary>A pizza loses its toppings, and the child brings each back to its place. After two mistakes in a row it is whole once more for a while.</summary>
public sealed class LM606_Stage : StageBase
{
    private const float SlideSeconds = 0.6f, Above = 1100, Aside = 1800, LookSeconds = 3, ShakeSeconds = 0.5f, HandSeconds = 1.2f;
    private const int MissesToShow = 2;

    public Node currentPizza = null!;

    /// <summary>Whether the hand shows at once how to bring back a topping.</summary>
    public bool isFirstPizza;

    public List<LM606_Topping> toppingList = [];

    /// <summary>Nothing lay there. Whoever drops a topping there, as the hand does, hasn't chosen a place yet.</summary>
    public DropPlace middle = null!;

    /// <summary>Whose pizza it is.</summary>
    public SkeletonRenderer guest = null!;

    /// <summary>What the guest says of the whole pizza, and of the mended one.</summary>
    public string look = "", told = "";

    private int _reStartReadyCnt;
    private Vector3 _home;
    private ParticleSystem _successParticle = null!;

    protected override async Task Run()
    {
        Interact!.CanInteract = false;
        foreach (var topping in toppingList)
        {
            topping.piece.Dropped += drop => Judge(topping, drop).Forget();
            topping.piece.Slipped += drop =>
            {
                ShowPlaces();
                if (drop.Place is null)
                    SoundLoader.PlayFromKey(LM606_SoundKey.nothing);
            };
        }
        SoundLoader.PlaySfxFromKey(LM606_SoundKey.pizzaOpen);
        await currentPizza.MoveLocalTo(_home, SlideSeconds).Ease(Ease.OutBack).Finished(Visit);
        guest.State.PlayOnce("greeting");
        await Show(look);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _successParticle = Node.Effect(Particles.Stars, order: 90);
        _home = currentPizza.LocalPosition;
        currentPizza.LocalPosition = _home + new Vector3(0, Above, 0);
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await ShowDragging(token);
    }

    /// <summary>The hand only shows that toppings belong on the pizza, not where. Then all empty places swell.</summary>
    private async Task ShowDragging(CancellationToken token)
    {
        if (toppingList.Find(static topping => topping.piece.IsLoose) is { } next
            && HandGuideUtils.Drag(shareData?.HandGuide, next.Node.Position, currentPizza.Position, HandSeconds)?.AppendCallback(ShowPlaces) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    /// <summary>All toppings can be seen, and then they slide off.</summary>
    private async Task Show(string words)
    {
        await Say(words);
        if (isFirstPizza)
            toppingList.ForEach(static topping => topping.Node.Pulse());
        await Pause(LookSeconds);
        currentPizza.ShakePlace(new(30, 0), ShakeSeconds);
        SoundLoader.PlaySfxFromKey(LM606_SoundKey.ToppingOff);
        guest.State.PlayOnce("surprise");
        await Pause(ShakeSeconds);
        await Task.WhenAll(toppingList.Select(topping => topping.TakeOff(Visit)));
        GiveTask(LM606_SoundKey.narr_1);
        if (isFirstPizza)
            ShowStep(ShowDragging);
    }

    /// <summary>Whoever lets a topping go beside all places sees where there are some.</summary>
    private void ShowPlaces()
    {
        foreach (var free in toppingList.Where(static topping => topping.piece.Place is null))
            free.place.Node.Pulse(1.25f, 1, 2);
    }

    private async Task Judge(LM606_Topping topping, Drop drop)
    {
        CloseTurn();
        if (drop.Place == middle)
        {
            ShowPlaces();
            await Reply(() => Say(LM606_SoundKey.nothing));
            return;
        }
        if (!drop.IsRight)
        {
            await Fail(topping);
            return;
        }
        Hit();
        _reStartReadyCnt = 0;
        _successParticle.PlayOnce(drop.Place!.Node.Position);
        drop.Place.Node.ExSetAlpha(0);
        var there = LM606_SoundKey.there(topping.toppingEnum);
        if (toppingList.Exists(static other => other.piece.Place is null))
        {
            SoundLoader.PlaySfxFromKey(LM606_SoundKey.success_0);
            await GoOn(() => Say(there));
            return;
        }
        SoundLoader.PlaySfxFromKey(LM606_SoundKey.success_1);
        await Say(there);
        await Serve();
    }

    private async Task Fail(LM606_Topping topping)
    {
        SoundLoader.PlaySfxFromKey(LM606_SoundKey.fail);
        guest.State.PlayOnce("wrong");
        Miss();
        var reason = LM606_SoundKey.elsewhere(topping.toppingEnum);
        if (++_reStartReadyCnt < MissesToShow)
        {
            await Reply(() => Say(reason));
            return;
        }
        _reStartReadyCnt = 0;
        await Say(reason);
        await Task.WhenAll(toppingList.Select(other => other.PutOn(Visit)));
        await Show(LM606_SoundKey.again);
    }

    private async Task Serve()
    {
        guest.State.Set(0, "clear", loop: true);
        await Say(told);
        if (!IsLastStage)
            await currentPizza.MoveBy(new(Aside, 0), SlideSeconds).Ease(Ease.InQuad).Finished(Visit);
        CompleteStage();
    }
}
