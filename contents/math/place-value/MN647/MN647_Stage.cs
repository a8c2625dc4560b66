namespace Tovana.Contents.Math.MN647.Scripts;

/// <summary>Jars of a hundred stars, of ten and of one: place by place the child finds out which number they make.</summary>
public sealed class MN647_Stage : StageBase, IKnowsNextMoves, IShowsOnCard
{
    private const int Guided = 2;
    private const float SecondsToPoke = 4, SecondsToGoOn = 0.1f;

    /// <summary>Hundreds, tens and ones.</summary>
    public MN647_Place[] places = [];
    public string openingKey = "", clearKey = "";

    private MN647_Place? Next => places.FirstOrDefault(static place => !place.IsRevealed);

    Node IShowsOnCard.OnCard => places[0].jars[0].Node;

    protected override bool IsAllRight => true;

    /// <summary>The box that shines, or any other with a question mark.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is not { CanInteract: true } ? [] : places.Where(static place => !place.IsRevealed).Select(static place => new Move.Tap(place.box));

    protected override async Task Run()
    {
        foreach (var place in places)
        {
            WhenTapped(place.box, () => Reveal(place).Forget()).ClickPredicate += (_, _) => !place.IsRevealed;
            foreach (var jar in place.jars)
                HearPokes(place, jar);
        }
        await BringIn(openingKey, [.. places.SelectMany(static place => place.jars).Select(static jar => jar.Node)]);
        if (StartIndex >= Guided)
        {
            await AskNext();
            return;
        }
        GiveTask(MN647_SoundKey.Narration);
        await GoOn(async () =>
        {
            await Pause(SoundLoader.GetAudioClipLengthFromKey(MN647_SoundKey.Narration));
            await AskNext();
        });
    }

    protected override void OnCreate()
    {
        foreach (var place in places)
        {
            place.digit.Ask();
            place.frame.IsSwitchedOn = false;
            foreach (var jar in place.jars)
                jar.Node.IsSwitchedOn = false;
        }
    }

    /// <summary>In the beginning each kind of jar is told about; later the box that comes next only shows itself.</summary>
    private async Task AskNext()
    {
        if (Next is not { } next)
            return;
        next.frame.IsSwitchedOn = true;
        next.box.Pulse(1.15f, 0.5f, 2);
        var (isGuided, isEmptyLeft) = (StartIndex < Guided, false);
        // The question is meant for all jars together.
        if (Array.Exists(places, static place => place.IsRevealed))
        {
            ReopenTurn();
            // Where only shelves without jars are left, all seems to be done.
            isEmptyLeft = places.All(static place => place.IsRevealed || place.jars.Length == 0);
            if (!isGuided && !isEmptyLeft)
                return;
            // Whoever has touched the next box already needn't hear of it.
            await Pause(SecondsToGoOn);
            if (Interact is not { CanInteract: true })
                return;
        }
        GiveTask(isGuided ? next.guideKey : isEmptyLeft ? MN647_SoundKey.EmptyLeft : MN647_SoundKey.Narration);
        if (isGuided)
            ShowStep();
    }

    /// <summary>As soon as its jars are counted their stars flee from the finger, whoever speaks.</summary>
    private void HearPokes(MN647_Place place, PokeJar jar) => jar.Node.Add<ClickableObject>(touch =>
    {
        touch.ClickPredicate += (_, _) => place.IsRevealed;
        touch.OnClick += (pointer, _) =>
        {
            Interact!.ClickInteraction();
            place.Poke(jar, pointer.WorldPosition);
            if (Interact.CanInteract)
                SoundLoader.PlayFromKeyIfNonePlaying(MN647_SoundKey.Counted);
        };
    });

    private async Task Reveal(MN647_Place place)
    {
        CloseTurn();
        Hit();
        place.box.Pulse(1.2f);
        place.Reveal();
        Node.Effect(Particles.Twinkle, order: 60).PlayOnce(place.box.Position);
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MN647_SoundKey.Open);
        if (place.jars.Length == 0)
            await Say(MN647_SoundKey.NoJar);
        for (var i = 1; i <= place.jars.Length; i++)
        {
            place.jars[i - 1].Node.Pulse(1.15f);
            await Pause(SpokenNumber.Say(i * place.value) + 0.2f);
        }
        await Pause(0.3f);
        if (Next is null)
            await Clear();
        else
            await AskNext();
    }

    private async Task Clear()
    {
        Node.Effect(Particles.Clear, order: 60).PlayOnce();
        await Explain(MN647_SoundKey.Altogether, [.. places.Select(static place => place.box)]);
        await Pause(SpokenNumber.Say(places.Sum(static place => place.Number)) + 1);
        // The end of the lecture has a tune of its own.
        if (!IsLastStage)
            SoundLoader.PlaySfxFromKey(MN647_SoundKey.StageClear);
        // The stars can be poked for a while.
        await Task.WhenAll(Say(clearKey), Pause(IsLastStage ? 0 : SecondsToPoke));
        if (IsLastStage)
            await Pause(0.5f);
        CompleteStage();
    }
}
