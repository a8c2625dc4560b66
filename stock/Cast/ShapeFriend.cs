namespace Tovana.Stock;

/// <summary>
/// A shape that lives: any outline, some 300 units large, with a face where it has most room, arms and legs. It moves like all on two legs.
/// Like all friends it speaks the lines of whoever is in its name: "triangle girl".
/// </summary>
public sealed record ShapeFriend(string Name, Color Color, Shape Outline)
{
    /// <summary>The bone from which corners and sides are seen: marks on them hang there.</summary>
    public const string Bone = "outline";

    /// <summary>How high its lowest point is above its feet.</summary>
    public const float LegHeight = 46;

    private const float Rounding = 12, FaceRadius = 80, LargestFace = 1.6f, LegRoom = 34, HighestHip = 100, ShoulderHeight = 96;

    private static readonly string[] s_limbs = ["shadow", "legL", "legR", "footL", "footR", "armL", "armR", "handL", "handR"];

    /// <summary>Its corners, one after the other; none on what is round.</summary>
    public IReadOnlyList<Vector2> Corners { get; init; } = [];

    public ShapePattern Pattern { get; init; }

    /// <summary>How large all of it is, with arms and legs.</summary>
    public float Size { get; init; } = 1;

    /// <summary>Draws what else is on it, behind its face, in the places of its outline: the chips on a circuit board.</summary>
    public Action<Painter>? Marks { get; init; }

    /// <summary>From each corner to the next one.</summary>
    public IEnumerable<(Vector2 From, Vector2 To)> Sides => Corners.Select((corner, i) => (corner, Corners[(i + 1) % Corners.Count]));

    /// <summary>A shape with straight sides.</summary>
    public static ShapeFriend WithCorners(string name, Color color, params Vector2[] corners) => new(name, color, Shape.Rounded(Rounding, corners)) { Corners = corners };

    /// <summary>The origin of its outline, seen from its feet.</summary>
    public Vector2 Middle => new Vector2(-FaceRoom.In(Outline).Middle.X, LegHeight - Outline.Bounds.Bottom) * Size;

    public SkeletonData Make()
    {
        var (face, radius) = FaceRoom.In(Outline);
        var (bottom, size) = (Outline.Bounds.Bottom, MathF.Min(radius / FaceRadius, LargestFace));
        var hip = HipAbove(face.X);
        var shoulder = MathF.Max(HalfWidth(face.X, hip + ShoulderHeight), 24);
        var figure = Biped.Make(new Look(Name, Color.Darker(0.2f))
        {
            OwnHead = new ShapeBody(this, face, size),
            Size = Size,
            Build = new(shoulder / 50, (hip + LegHeight) / 58, size)
            {
                Limbs = 0.72f,
                Neck = face.Y - bottom - hip - (ShapeBody.FaceHeight * size),
                FootX = Math.Clamp(HalfWidth(face.X, hip) - 30, 22, 70),
            },
        });
        figure.Bones.Add(new(Bone, figure.FindBone("head"), new(-face.X / size, ShapeBody.FaceHeight - (face.Y / size))));
        var area = Outline.Bounds;
        figure.Bounds = new((area.Left * Size) + Middle.X, 0, area.Width * Size, (area.Height + LegHeight) * Size);
        return figure;
    }

    /// <summary>It alone as a picture, without arms and legs.</summary>
    public Picture ToPicture() => Make().ToPicture(dress: static figure => Array.ForEach(s_limbs, limb => figure.SetAttachment(limb, null)));

    /// <summary>Lets arms and legs of such a figure come out, or go. Whoever moves it down or up by <see cref="LegHeight"/> keeps it on the ground.</summary>
    public static void ShowLimbs(ISkeletonView figure, bool isShown, float seconds)
    {
        foreach (var limb in s_limbs)
            if (figure.Skeleton.FindSlot(limb) is { } slot)
                slot.FadeTo(isShown ? 1 : 0, seconds).On(figure.Node);
    }

    /// <summary>How high above its lowest point it is wide enough for two legs.</summary>
    private float HipAbove(float x)
    {
        var height = 24f;
        while (height < HighestHip && HalfWidth(x, height) < LegRoom)
            height += 6;
        return height;
    }

    /// <summary>How far it reaches at this height to both sides.</summary>
    private float HalfWidth(float x, float height)
    {
        var reach = 0f;
        var y = Outline.Bounds.Bottom + height;
        while (Outline.Contains(new(x - reach, y)) && Outline.Contains(new(x + reach, y)))
            reach += 4;
        return reach;
    }
}
