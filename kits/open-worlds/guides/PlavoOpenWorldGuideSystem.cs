namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>All who have a wish. What the child has heard and done is known at its next visit.</summary>
public sealed class PlavoOpenWorldGuideSystem : Component
{
    private const string Kept = "Guides.json";

    /// <summary>What stands nearer than this covers somebody, or is covered.</summary>
    private const float Before = 110;

    /// <summary>They have numbers from 0 on.</summary>
    public List<PlavoOpenWorldGuideObject> guides = [];

    /// <summary>One of these is heard when a wish has come true.</summary>
    public string[] praise = [PlavoOpenWorldSoundKey.kr_mm401_na2_03, PlavoOpenWorldSoundKey.kr_mm401_na2_04, PlavoOpenWorldSoundKey.mo402_07_clap_02];

    private double _praisedAt = -1;

    /// <summary>Whether somebody has not been asked yet, or waits for something.</summary>
    public bool Has(EGuideState state) => guides.Exists(guide => guide.GuideState == state);

    public void ClearGuide(int index)
    {
        // Two wishes can come true at once: one praise is enough.
        if (!guides[index].ClearGuide() || _praisedAt == Game.Clock.Time)
            return;
        _praisedAt = Game.Clock.Time;
        // Whoever still speaks is not interrupted.
        SoundLoader.PlayFromKey(SoundManager.Instance.IsPlayingNar ? PlavoOpenWorldSoundKey.mo402_07_clap_02 : Game.Random.Pick(praise));
    }

    /// <summary>Where the nearest one stands who has asked for just this thing, misses it, and has it now before or behind them.</summary>
    internal Vector3? WhoWishesAt(PlavoPlacementObject thing)
    {
        return guides.Where(guide => guide is { GuideState: EGuideState.Mark, wantsItself: false } && guide.wish(thing.GetObjectType()) && !guide.isContent() && Distance(guide) < Before).MinBy(Distance)?.Node.Position;

        float Distance(PlavoOpenWorldGuideObject guide) => MathF.Abs(thing.Node.Position.X - guide.Node.Position.X);
    }

    /// <summary>Somebody has got a thing, and may have wished for just that.</summary>
    public void Give(PlavoPlacementObject friend, int objectType) => Fulfil(guide => guide.Node == friend.Node && guide.wish(objectType));

    /// <summary>The child has taken something out of the tray and put it down.</summary>
    internal void Fulfil(int objectType) => Fulfil(guide => !guide.wantsItself && guide.wish(objectType));

    private void Fulfil(Predicate<PlavoOpenWorldGuideObject> isMeant)
    {
        for (var i = 0; i < guides.Count; i++)
            if (isMeant(guides[i]))
                ClearGuide(i);
    }

    /// <summary>Nobody asks for anything any more: the bubbles go.</summary>
    public void Hush() => guides.ForEach(static guide =>
    {
        guide.bubble.secondsToGo = 0;
        guide.SetGuideState(EGuideState.None);
    });

    public void SaveGuideState() => SaveUtils.SaveInLecture(guides.ConvertAll(static guide => (int)guide.GuideState), Kept);

    /// <summary>At the first visit nobody has been asked.</summary>
    public void LoadGuideState()
    {
        var old = $"{GameDataManager.Instance.CurrentSceneDataInfo?.courseCode}_guide_{SaveUtils.Kid}";
        var states = SaveUtils.LoadFromLecture<List<int>>(file: Kept) ?? Json.Read<List<int>>(Game.Preferences.GetText(old)) ?? [];
        for (var i = 0; i < guides.Count; i++)
            guides[i].SetGuideState(i < states.Count && Enum.IsDefined((EGuideState)states[i]) ? (EGuideState)states[i] : EGuideState.Dot);
        // An earlier version kept it there.
        if (!Game.Preferences.Has(old))
            return;
        SaveGuideState();
        Game.Preferences.Delete(old);
    }
}
