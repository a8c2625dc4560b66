namespace Tovana.Contents.Math.MN630.Scripts;

/// <summary>A number is shown. The child carries smaller ones to the mouse, and bigger ones to the elephant.</summary>
public sealed class MN630_Stage : StageBase
{
    public int pivotNumber;
    public Node questionCard = null!;
    public MN630_Card[] cards = [];
    public MN630_Selection[] selections = [];
    public ParticleSystem correctParticle = null!, stageClearParticle = null!;

    protected override bool CountsSlips => true;

    protected override bool RingsAtEnd => true;

    /// <summary>Another number can be taken while a wrong one flies back.</summary>
    protected override float SecondsAfterMistake => 0;

    protected override async Task Run()
    {
        SoundLoader.LearnReasons(selections.SelectMany(one => new[] { Compare(one), CompareAgain(one) }, (one, reason) => (reason, CompareOrder(one)))).Forget();
        foreach (var card in cards)
            card.place.Takes = piece => card.IsPair(pivotNumber, piece.Node.Get<MN630_Selection>()!.number);
        foreach (var selection in selections)
        {
            selection.piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MN630_SoundKey.mm401_02_drop_02);
            selection.piece.Dropped += drop => Judge(selection, drop);
        }
        WhenTapped(questionCard, () =>
        {
            SpokenNumber.Say(pivotNumber);
            questionCard.Pulse(1.15f);
        });
        questionCard.Pulse(1.2f, 0.8f);
        await Pause(SpokenNumber.Say(pivotNumber));
        foreach (var selection in selections)
        {
            selection.Node.PopUp();
            await Pause(0.12f);
        }
        GiveTask(IsFirstStage ? MN630_SoundKey.Narration1 : MN630_SoundKey.NarrationNext, [.. cards.Select(static card => card.Node)]);
    }

    protected override void OnCreate()
    {
        foreach (var selection in selections)
            selection.Node.LocalScale = default;
    }

    /// <summary>"Thirty is smaller than sixty."</summary>
    private string Compare(MN630_Selection selection) => Formula.Sentence($"{selection.number} {(selection.number < pivotNumber ? '<' : '>')} {pivotNumber}");

    /// <summary>Whoever errs again may have looked at the ones, or gives the big numbers to the small animal.</summary>
    private string CompareAgain(MN630_Selection selection) => IsToldByTens(selection) ? CompareTens(selection) : CompareAndSend(selection);

    /// <summary>Whether the ones alone say the opposite, as with twenty-nine and sixty-four.</summary>
    private bool IsToldByTens(MN630_Selection selection)
    {
        var (ones, others) = (selection.number % 10, pivotNumber % 10);
        return selection.number > 9 && (selection.number < pivotNumber ? ones > others : ones < others);
    }

    /// <summary>"It has only two tens. Sixty-four has six." Its number has just been said.</summary>
    private string CompareTens(MN630_Selection selection)
    {
        var (tens, others, isSmaller) = (selection.number / 10, pivotNumber / 10, selection.number < pivotNumber);
        var pivot = Formula.Sentence($"{pivotNumber}").TrimEnd('.');
        return isSmaller
            ? $"It has only {NumberWords.Of(tens)} {(tens == 1 ? "ten" : "tens")}. {pivot} has {NumberWords.Of(others)}."
            : $"It has {NumberWords.Of(tens)} tens. {pivot} has only {NumberWords.Of(others)}.";
    }

    /// <summary>"Thirty is smaller than sixty. The small animal takes the smaller numbers!"</summary>
    private string CompareAndSend(MN630_Selection selection) =>
        $"{Compare(selection)} The {(selection.number < pivotNumber ? "small animal takes the smaller" : "big animal takes the bigger")} numbers!";

    /// <summary>"When we count, it comes after thirty-five." For whoever brings it there again.</summary>
    private string CompareOrder(MN630_Selection selection) => $"When we count, it comes {(selection.number < pivotNumber ? "before" : "after")} {NumberWords.Of(pivotNumber)}.";

    private void Judge(MN630_Selection selection, Drop drop)
    {
        var said = SpokenNumber.Say(selection.number);
        if (drop.IsRight && drop.Place?.Node.Get<MN630_Card>() is { } card)
        {
            Hit();
            StaysHere(selection.Node, () => SoundLoader.PlayFromKeyIfNonePlaying(Compare(selection)));
            Place(card, said).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MN630_SoundKey.mo523_02_back_02_01);
        Array.Find(cards, card => !card.IsPair(pivotNumber, selection.number))!.character.State.PlayOnce("wrong");
        MissAndReply(Misses == 0 ? Compare(selection) : CompareAgain(selection)).Forget();
    }

    private async Task Place(MN630_Card card, float said)
    {
        SoundLoader.PlaySfxFromKey(card.cardType == CardType.Bigger ? MN630_SoundKey.mn630_answer_clapfire : MN630_SoundKey.mn630_answer_noclapfire);
        card.character.State.PlayOnce("correct");
        if (card.IsFull)
            correctParticle.PlayOnce(card.Node.Position);
        if (!Array.TrueForAll(cards, static card => card.IsFull))
            return;
        Interact!.CanInteract = false;
        await Pause(said + 1);
        foreach (var one in cards)
            one.character.State.Set(0, "clear", loop: true);
        await Say(MN630_SoundKey.Clear.Of(pivotNumber));
        if (!IsLastStage)
            stageClearParticle.PlayOnce();
        await CompleteStage(MN630_SoundKey.mn401_02_stageclear);
    }
}
