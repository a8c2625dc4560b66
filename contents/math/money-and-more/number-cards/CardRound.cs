namespace Tovana.Contents.Math.NumberCards;

/// <summary>A number is asked for. The child carries all cards that show it to their places; when none is empty, something starts.</summary>
public abstract class CardRound : GameRound<FennikNormalShareData>
{
    public IReadOnlyList<CountSlot> cards = [];

    /// <summary>The places that are empty at first.</summary>
    public IReadOnlyList<DropPlace> places = [];

    /// <summary>The number on its sign.</summary>
    public Node sign = null!;

    public int target;

    /// <summary>The keys of the task, and of what comes of it.</summary>
    public string task = "", result = "";

    /// <summary>A card may be brought to the big number that looks like it.</summary>
    protected override bool CountsSlips => true;

    protected override bool KeepsMistakes => false;

    protected sealed override async Task Play()
    {
        await Pause(0.6f);
        sign.Pulse(1.2f, 0.7f);
        ShowCards();
        foreach (var card in cards)
        {
            card.OnBeginDragEvent += (_, _) => SoundLoader.PlaySfxFromKey(TakenSound);
            card.Dropped += Judge;
        }
        foreach (var place in places)
            place.Takes = card => card is CountSlot { count: var count } && count == target;
        GiveTask(task);
        await Wait.Until(() => places.All(static place => !place.IsFree), Visit);
        Interact!.CanInteract = false;
        foreach (var card in cards.Where(static card => card.Place is null))
            Staticfunction_Fennik.DisableTween(card.Node);
        await Pause(0.4f);
        await Celebrate();
    }

    /// <summary>The keys of what one hears when a card is taken, and when it is put into its place.</summary>
    protected abstract string TakenSound { get; }

    protected abstract string PlacedSound { get; }

    /// <summary>The key of what tells where cards belong.</summary>
    protected abstract string Beside { get; }

    /// <summary>The key of what else a mistake sounds like, if anything.</summary>
    protected virtual string WrongSound => "";

    /// <summary>The task is about to be told. Unless the cards lie there from the beginning, they come now.</summary>
    protected virtual void ShowCards() { }

    /// <summary>What the full places set going, to the end of the round.</summary>
    protected abstract Task Celebrate();

    private void Judge(Drop drop)
    {
        var card = (CountSlot)drop.Piece;
        if (drop.IsRight)
        {
            Hit();
            card.Settled += () =>
            {
                card.Node.SetParent(card.Place!.Node);
                card.Node.Pulse(1.15f, 0.4f);
            };
            SoundLoader.PlaySfxFromKey(PlacedSound);
            Say(card.key).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MN501_SoundKey.mo523_02_back_02_01);
        SoundLoader.PlaySfxFromKey(WrongSound);
        // A card with another number tells what it shows.
        Say(drop.Place is null ? Beside : card.key).Forget();
        if (drop.Place is not null)
            Interact!.Choose(card.count, target, isGroup: card.form != CardForm.Digit);
        MissAndHelp();
    }
}
