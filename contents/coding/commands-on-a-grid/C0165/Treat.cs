namespace Tovana.Contents.Coding.C0165;

/// <summary>Something that a young dinosaur likes, and what it does with it.</summary>
/// <param name="Doing">Its movement.</param>
/// <param name="Sound">The key of what one hears then.</param>
/// <param name="Effect">What flies about.</param>
internal sealed record Treat(string Doing, string Sound, ParticleSettings Effect)
{
    private const float Width = 930, Height = 620, DinosaurHeight = 380, FrontHeight = 230, ThingHeight = 170, Ground = -220;
    private const int InFront = 31;

    /// <summary>What lies on the last stone; null where a friend waits beside it.</summary>
    public Picture? Thing { get; init; }
    public SkeletonData? Friend { get; init; }

    /// <summary>What of it hides the dinosaur's feet.</summary>
    public Picture? Front { get; init; }

    /// <summary>How far above the ground the dinosaur lies in it, as a share of its height.</summary>
    public float Lift { get; init; }

    /// <summary>Whether nothing is left of it.</summary>
    public bool IsEaten { get; init; }

    /// <summary>Whether it flies off and comes back.</summary>
    public bool Bounces { get; init; }

    public static SkeletonData Dinosaur => Animals.Get("dinosaur");

    public void Lay(C0165_Stage stage)
    {
        if (Friend is not null)
            stage.AddGoal(Friend);
        else
            stage.AddGoal(Thing!);
        if (Front is not null)
            stage.goal.Picture(Front, default, stage.Cell * 0.7f, InFront);
    }

    /// <summary>The dinosaur with its treat, in its land.</summary>
    public Picture Photo(int number) => Picture.Draw($"photo of a treat {number}", Width, Height, p => p.Within(Craft.Box(0, 0, Width, Height), p =>
    {
        var land = Backdrops.DinosaurLand.ToPicture();
        p.Draw(land, Rect.Around(new((number - 2) * 90, 40), land.Size * 0.7f));
        var scale = DinosaurHeight / Dinosaur.ToPicture("idle").Size.Y;
        var middle = Friend is null ? -60 : -180;
        if (Front is not null)
            Put(p, Thing!, middle, FrontHeight / Thing!.Size.Y);
        Put(p, Dinosaur.ToPicture(Doing, 0.4f), middle, scale, Lift * DinosaurHeight);
        if (Friend is not null)
            Put(p, Friend.ToPicture("clear", 0.3f), 220, scale);
        else if (Front is not null)
            Put(p, Front, middle, FrontHeight / Front.Size.Y);
        else
            Put(p, Thing!, 270, ThingHeight / Thing!.Size.Y);
    }));

    private static void Put(Painter p, Picture picture, float x, float scale, float up = 0)
    {
        var size = picture.Size * scale;
        p.Draw(picture, Rect.Around(new(x, Ground + up + (size.Y / 2)), size));
    }
}
