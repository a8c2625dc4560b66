namespace Tovana.Contents.Math.Seasons;

/// <summary>A landscape with figures to put together. What they wear is kept with them.</summary>
public abstract class BuildingStage : PlavoOpenWorldStage<BuiltThing>, IShowsOnCard
{
    public ParticleSystem partMatchParticle = null!, partAllMatchParticle = null!;

    /// <summary>All parts, by their types.</summary>
    public Dictionary<int, PartLook> looks = [];

    /// <summary>The one with most parts.</summary>
    Node? IShowsOnCard.OnCard => Node.FindAll<BuiltFigure>().MaxBy(static figure => figure.Parts.Length)?.Node;

    /// <summary>What is said when a figure has all its parts.</summary>
    protected abstract string[] Praise { get; }

    /// <summary>What whoever lets go of a part elsewhere hears: where it belongs.</summary>
    protected abstract string NotForFriends { get; }

    protected override bool IsEnough => Node.FindAll<BuiltFigure>().Any(static figure => figure.AllMatchTrigger);

    /// <summary>The child has put a part on a figure.</summary>
    internal void Equip(BuiltFigure figure, PartLook look)
    {
        figure.SetPart(look);
        var isComplete = !figure.AllMatchTrigger && figure.HasAllParts();
        (isComplete ? partAllMatchParticle : partMatchParticle).PlayOnce(figure.Middle);
        if (!isComplete)
            return;
        figure.AllMatchTrigger = true;
        figure.Dance();
        Celebrate().Forget();
    }

    protected override void OnRefused(Drop drop)
    {
        if (drop.Piece is FigurePart)
            SoundLoader.PlayFromKeyIfNotSaying(NotForFriends);
    }

    protected override void Write(PlavoPlacementObject thing, BuiltThing record) => record.parts = (thing as BuiltFigure)?.Parts ?? [];

    protected override void Read(PlavoPlacementObject thing, BuiltThing record)
    {
        if (thing is not BuiltFigure figure)
            return;
        // It may have stood in for another one, with clothes of its own.
        figure.Undress();
        foreach (var part in record.parts)
            if (looks.TryGetValue(part, out var look))
                figure.SetPartData(look);
        figure.AllMatchTrigger = figure.HasAllParts();
    }

    /// <summary>Something that a figure in sight still lacks.</summary>
    protected override PlavoObjectSample Choose(PlavoObjectSample[] samples) =>
        Array.Find(samples, sample => looks.TryGetValue(sample.Next!.ObjectType, out var look) && FigureFor(look)?.Lacks(look.Kind) == true)
        ?? Array.Find(samples, sample => !looks.ContainsKey(sample.Next!.ObjectType)) ?? samples[0];

    protected override Vector3? BestPlaceFor(int objectType) => looks.TryGetValue(objectType, out var look) ? FigureFor(look)?.PlaceOf(look.Kind) : null;

    /// <summary>The figure near the middle of the screen, first of all one without such a part.</summary>
    private BuiltFigure? FigureFor(PartLook look)
    {
        var camera = Game.Screen.MainCamera!;
        return Node.FindAll<BuiltFigure>().Where(figure => camera.WorldToViewport(figure.Node.Position).X is > 0.1f and < 0.9f)
            .OrderByDescending(figure => figure.Lacks(look.Kind)).ThenBy(figure => MathF.Abs(figure.Node.Position.X - camera.Node.Position.X)).FirstOrDefault();
    }

    /// <summary>Nobody is interrupted for it.</summary>
    private async Task Celebrate()
    {
        await SoundLoader.Quiet(Visit);
        // The child may have ended the lecture meanwhile.
        if (Interact!.CanInteract)
            SoundLoader.PlayFromKey(Game.Random.Pick(Praise));
    }
}
