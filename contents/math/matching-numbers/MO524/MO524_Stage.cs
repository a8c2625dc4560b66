namespace Tovana.Contents.Math.MO524.Scripts;

/// <summary>The child finds pairs of cards that make ten, until the table is empty.</summary>
public sealed class MO524_Stage : CustomShareDataStage<MO524_ShareData>, IKnowsNextMoves
{
    private const int Ten = 10;

    public MO524_ClickItem[] clickItemList = [];

    private MO524_ClickItem? _selected;

    private IEnumerable<MO524_ClickItem> Left => clickItemList.Where(static card => !card.IsDone);

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        foreach (var card in clickItemList)
            WhenTapped(card.Node, () => Touch(card));
        Begin().Forget();
    }

    protected override void OnCreate()
    {
        foreach (var card in clickItemList)
            card.Node.LocalScale = default;
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (Interact is not { CanInteract: true })
            return [];
        var next = _selected is { } first ? Left.FirstOrDefault(card => card != first && card.number + first.number == Ten) : Left.FirstOrDefault();
        return next is null ? [] : [new Move.Tap(next.Node)];
    }

    private async Task Begin()
    {
        foreach (var card in clickItemList)
        {
            card.Node.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
            SoundLoader.PlaySfxFromKey(MO524_SoundKey.cardReverse);
            await Pause(0.15f);
        }
        customShareData.bimoSpine.State.PlayOnce("curious");
        await Say(IsFirstStage ? MO524_SoundKey.narr_0 : MO524_SoundKey.narr_3);
        if (IsFirstStage)
            await Show();
        OpenTurn();
    }

    /// <summary>The first pair is shown, and turns back for the child.</summary>
    private async Task Show()
    {
        var first = clickItemList[0];
        var second = Array.Find(clickItemList, card => card != first && card.number + first.number == Ten)!;
        foreach (var card in new[] { first, second })
        {
            SoundLoader.PlaySfxFromKey(MO524_SoundKey.touch);
            card.IsSelected = true;
            await Pause(SpokenNumber.Say(card.number) + 0.2f);
        }
        await Say($"Pair{System.Math.Min(first.number, second.number)}");
        first.IsSelected = second.IsSelected = false;
        await Say(MO524_SoundKey.narr_1);
    }

    private void Touch(MO524_ClickItem card)
    {
        SoundLoader.PlaySfxFromKey(MO524_SoundKey.touch);
        if (card == _selected)
        {
            (card.IsSelected, _selected) = (false, null);
            return;
        }
        card.IsSelected = true;
        var said = SpokenNumber.Say(card.number);
        if (_selected is not { } first)
        {
            _selected = card;
            return;
        }
        _selected = null;
        Interact!.CanInteract = false;
        (first.number + card.number == Ten ? Match(first, card, said) : Fail(first, card, said)).Forget();
    }

    private async Task Match(MO524_ClickItem first, MO524_ClickItem second, float said)
    {
        Hit();
        first.Finish();
        second.Finish();
        await Pause(said);
        SoundLoader.PlaySfxFromKey(MO524_SoundKey.bimoClap);
        customShareData.bimoSpine.State.PlayOnce("clap");
        await Explain($"Pair{System.Math.Min(first.number, second.number)}", first.Node, second.Node);
        SoundLoader.PlaySfxFromKey(MO524_SoundKey.cardDone);
        foreach (var card in new[] { first, second })
        {
            customShareData.cardDestoryParticle.PlayOnce(card.Node.Position);
            card.Node.ScaleTo(0, 0.4f).Ease(Ease.InBack);
        }
        await Pause(0.5f);
        if (Left.Any())
        {
            Interact!.CanInteract = true;
            return;
        }
        customShareData.bimoSpine.State.PlayOnce("clear");
        await Say(MO524_SoundKey.narr_2);
        await Say(MO524_SoundKey.stageClear);
        CompleteStage();
    }

    private async Task Fail(MO524_ClickItem first, MO524_ClickItem second, float said)
    {
        await Pause(said);
        SoundLoader.PlaySfxFromKey(MO524_SoundKey.cardBack);
        customShareData.bimoSpine.State.PlayOnce("wrong");
        first.Node.ShakePlace(new(14, 0));
        second.Node.ShakePlace(new(14, 0));
        await Pause(0.5f);
        first.IsSelected = second.IsSelected = false;
        Interact!.CanInteract = true;
        MissAndHelp();
    }
}
