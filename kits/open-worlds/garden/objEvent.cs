namespace Tovana.Modules.OpenWorld;

/// <summary>
/// A sign over somebody who wants to be asked, or to be carried somewhere. Whoever has to be asked stays where they are until then. When the child has done
/// it, there is applause, and the sign is gone, also at the next visit.
/// </summary>
public sealed class objEvent : Component
{
    private const float LineAfter = 1, AwaySeconds = 0.3f;
    private const int EventsBetweenCheers = 3;

    private static readonly string[] s_praise = [PlavoOpenWorldSoundKey.kr_mm401_na2_03, PlavoOpenWorldSoundKey.kr_mm401_na2_04];

    /// <summary>The name under which it is remembered.</summary>
    public string eventTag = "";

    /// <summary>The keys of what is said when its owner is touched, and when the child has done it; without the second one it is praised.</summary>
    public string soundKey = "", soundKey2 = "";

    /// <summary>Whether its owner can't be carried before they were asked. Else they want to be carried.</summary>
    public bool drag_limit = true;

    public PlavoOpenWorldGuideBubble bubble = null!;

    private bool _isTelling;
    private int _count;

    /// <summary>Whether it still waits for the child.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Where it is kept that the child has done it.</summary>
    private string Kept => $"Event-{eventTag}.json";

    /// <summary>The child has done what it asks for.</summary>
    public async Task onEvent()
    {
        Out();
        Node.Get<PlavoOpenWorldReactionObject>()?.PlayReaction();
        if (_count++ > 0 && _count % EventsBetweenCheers != 0)
            return;
        SoundLoader.PlaySfxFromKey(PlavoOpenWorldSoundKey.mo402_07_clap_02);
        await Wait.Seconds(LineAfter, Lifetime.Token);
        SoundLoader.PlayFromKeyIfNonePlaying(soundKey2.Length > 0 ? soundKey2 : Game.Random.Pick(s_praise));
    }

    protected override void OnStart()
    {
        IsActive = !SaveUtils.LoadFromLecture<bool>(file: Kept);
        bubble.Show(IsActive ? EGuideState.Dot : EGuideState.None);
        var owner = Node.Get<PlavoPlacementObject>()!;
        owner.BeginDragPredicate += (_, _) => !drag_limit || !IsActive;
        owner.Tapped += _ => Answer().Forget();
        owner.Refused += () => Answer().Forget();
        owner.Dropped += _ =>
        {
            if (!drag_limit)
                onEvent().Forget();
        };
    }

    /// <summary>Tells what there is to tell. Whoever only had to be asked is free then.</summary>
    private async Task Answer()
    {
        Interact.Above(Node)?.ClickInteraction();
        if (!IsActive)
            Node.Get<PlavoOpenWorldReactionObject>()?.PlayReaction();
        if (!IsActive || _isTelling)
            return;
        _isTelling = true;
        bubble.Show(EGuideState.Mark);
        SoundLoader.PlaySfxFromKey(PlavoOpenWorldSoundKey.mn442_12_pop_02);
        await Wait.Seconds(LineAfter, Lifetime.Token);
        await SoundLoader.Say(soundKey, Lifetime.Token);
        _isTelling = false;
        if (drag_limit)
            await onEvent();
    }

    private void Out()
    {
        if (!IsActive)
            return;
        IsActive = false;
        SaveUtils.SaveInLecture(true, Kept);
        bubble.Node.ScaleTo(0, AwaySeconds).OnComplete(() => bubble.Show(EGuideState.None));
    }
}
