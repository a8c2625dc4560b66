namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <content>What there is to do, for the hand that helps and for the robot.</content>
public abstract partial class PlavoOpenWorldStage<T> : IKnowsNextMoves
{
    private const float BesideFriend = 190, HalfOfThing = 90;

    /// <summary>Asks whoever is near for a wish and fulfils it, puts something down in any case, and then it is enough.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (Interact is not { CanInteractAndNotInteracting: true })
            return [];
        if (LiesWrong().FirstOrDefault(IsInSight) is { } astray)
            return [new Move.Drag(astray.Node, () => BestPlaceFor(astray.GetObjectType())!.Value)];
        var samples = Tray.InSight().ToArray();
        foreach (var guide in Guides.guides.Where(guide => (_speaksOf ?? guide.GuideState) == guide.GuideState && IsInSight(guide)))
        {
            if (guide.GuideState == EGuideState.Dot)
                return [new Move.Tap(guide.Node)];
            if (guide.GuideState != EGuideState.Mark)
                continue;
            if (guide.move?.Invoke() is { } move)
                return [move];
            if (Array.Find(samples, sample => guide.wish(sample.Next!.ObjectType)) is { } wished)
                return [guide.wantsItself ? new Move.Drag(wished.Node, () => guide.Middle) : Put(wished, guide.Node.Position.X)];
        }
        return (HasBegun && IsEnough && !IsBoxShownAgain) || samples.Length == 0 ? [new Move.Confirm()] : [Put(Choose(samples), Game.Screen.MainCamera!.Node.Position.X)];
    }

    /// <summary>Carrying something that stands in the landscape, for wishes that nothing in the tray fulfils; null while it is out of sight.</summary>
    public Move? Bring(PlavoPlacementObject thing, Func<Vector3> to) => IsInSight(thing) ? new Move.Drag(thing.Node, to) : null;

    /// <summary>Touching something that stands there, for the same; null while it is out of sight.</summary>
    public Move? Touch(Component thing) => IsInSight(thing) ? new Move.Tap(thing.Node) : null;

    /// <summary>Taking something out of the tray to a place, for the same; null while it is out of sight.</summary>
    public Move? Fetch(int objectType, Func<Vector3> to) =>
        Tray.InSight().FirstOrDefault(sample => sample.Next!.ObjectType == objectType) is { } sample ? new Move.Drag(sample.Node, to) : null;

    /// <summary>Whether a child who has put something down has done all that is asked for.</summary>
    protected virtual bool IsEnough => true;

    /// <summary>What is best taken out of the tray now.</summary>
    protected virtual PlavoObjectSample Choose(PlavoObjectSample[] samples) => samples[0];

    /// <summary>What was put somewhere, and has a better place.</summary>
    protected virtual IEnumerable<PlavoPlacementObject> LiesWrong() => [];

    /// <summary>Where a thing of this type is at its best; null for any place.</summary>
    protected virtual Vector3? BestPlaceFor(int objectType) => null;

    private Move.Drag Put(PlavoObjectSample sample, float x) =>
        new(sample.Node, () => BestPlaceFor(sample.Next!.ObjectType) ?? new(x + BesideFriend, customShareData.openWorldMap.Ground.Center.Y + HalfOfThing, 0));

    private bool IsBoxShownAgain => ShowsBoxAgain && _speaksOf == EGuideState.None;

    /// <summary>Whoever is to look for somebody is not shown the box instead.</summary>
    private bool IsInSightWhatIsSpokenOf => _speaksOf is null or EGuideState.None || Guides.guides.Exists(guide => guide.GuideState == _speaksOf && IsInSight(guide));

    private static bool IsInSight(Component thing) => Game.Current.Screen.MainCamera!.WorldToViewport(thing.Node.Position).X is > 0.1f and < 0.8f;
}
