using System.Text.RegularExpressions;

namespace Tovana.Stock;

/// <summary>
/// A head from the pictures, taken apart: what stays, what moves with the face, and where its eyes and mouth were,
/// so that living ones can take their place. Measures within the picture are those of its grid, 32 units wide.
/// </summary>
internal sealed partial class PictureHead : IHead
{
    private const float HeadWidth = 194, HeadHeight = 190, LowestMouth = 20;

    private static readonly Color s_skin = Color.Rgb(0xFFC83D), s_ear = Color.Rgb(0xFDBB11), s_nose = Color.Rgb(0xED9200), s_hair = Color.Rgb(0xF1A11E), s_brow = Color.Rgb(0xD37034);
    private static readonly Color s_wrinkle = Color.Rgb(0xD67D00), s_beard = Color.Rgb(0xEA9129);
    private static readonly Color s_shining = Color.Rgb(0x7FE3FF);

    private readonly List<HeadPart> _parts;
    private readonly Matrix3x2 _place;

    public PictureHead(string picture, Look? look = null)
    {
        var drawing = Pictures.Drawing(picture);
        _parts = [.. Path().Matches(look?.HeadColor is { } color ? Repaint.Apply(drawing, color) : drawing).SelectMany(static path =>
            Shape.FromPathData(path.Groups[2].Value).Parts().Select(shape => new HeadPart(Color.Parse(path.Groups[1].Value), shape)))];
        var isPerson = _parts.Exists(static part => part.Color == s_skin);
        var skull = _parts.Where(part => !isPerson || part.Color == s_skin).MaxBy(static part => part.Area.Width * part.Area.Height)!.Area;
        Fur = _parts.Find(part => part.Area == skull)!.Color;
        // Shoulders, capes and staffs belong to another body.
        if (isPerson)
            _parts.RemoveAll(part => part.Center.Y < skull.Bottom || part.Area.Left > skull.Right || part.Area.Right < skull.Left);

        var eye = TakeEyes() ?? throw new ArgumentException($"\"{picture}\" has no face with two eyes.", nameof(picture));
        var mouth = TakeMouth(eye, skull);
        // Some snouts hang lower than the head.
        var bottom = isPerson ? skull.Bottom : _parts.Where(static part => part.IsInMiddle).Min(static part => part.Area.Bottom);
        var scale = MathF.Min(HeadWidth / skull.Width, HeadHeight / (skull.Top - bottom));
        _place = Matrix3x2.CreateTranslation(-HeadPart.Middle, -bottom) * Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(0, 2);
        Face = new Face
        {
            Eye = Vector2.Transform(HeadPart.Mirror(eye), _place),
            Mouth = Vector2.Max(new(0, LowestMouth), Vector2.Transform(mouth, _place)),
            IsPlain = isPerson,
            HasGlasses = look is { HasGlasses: true },
            Eyes = _parts.FindLast(part => part.Shape.Contains(eye)) is { IsDark: true } ? s_shining : new Face().Eyes,
        };
        Top = Vector2.Transform(new(HeadPart.Middle, _parts.Where(static part => part.Area.Left < HeadPart.Middle && part.Area.Right > HeadPart.Middle).Max(static part => part.Area.Top)), _place).Y;
        if (look is not null && isPerson)
            Dress(look);
        if (isPerson)
            Face = Face with { Brows = TakeBrows(eye) };
        var snout = Snout(eye, skull);
        var rest = _parts.Except(snout).ToList();
        if (EarCut.Of(picture) is { } cut)
            Loose = [.. new[] { -1, 1 }.Select(side => TakeEar(cut, side, ref rest))];
        Skull = Draw("head", [.. rest]);
        // From behind, animals have fur where their markings are.
        Back = Draw("back", [.. isPerson ? Haired(rest, look) : rest.Concat(snout).Select(part => part with { Color = look?.Nape ?? Fur })]);
        Muzzle = Draw("muzzle", [.. snout]);
    }

    /// <summary>The colour of most of the head.</summary>
    public Color Fur { get; }

    /// <summary>Where hats sit, seen from the neck.</summary>
    public float Top { get; }

    public Face Face { get; }
    public Attachment Skull { get; }
    public Attachment Back { get; }
    public Attachment Muzzle { get; }
    public IReadOnlyList<LoosePart> Loose { get; } = [];

    /// <summary>Removes both eyes with all that is in them, and tells where the left one was. An eye is a small spot with a twin.</summary>
    private Vector2? TakeEyes()
    {
        var eye = _parts.Where(part => part.MayBeEye && _parts.Exists(part.IsTwinOf)).OrderBy(static part => part.Light).ThenByDescending(static part => part.Center.Y).FirstOrDefault();
        if (eye is not null)
            _parts.RemoveAll(part => part.IsPartOfEye(eye.Center) || part.IsPartOfEye(HeadPart.Mirror(eye.Center)));
        return eye?.Center;
    }

    /// <summary>Removes the brows of a person: a pair close above the eyes.</summary>
    private Brows? TakeBrows(Vector2 eye)
    {
        var brows = _parts.FindAll(part => part.IsBrowOf(eye) || part.IsBrowOf(HeadPart.Mirror(eye)));
        _parts.RemoveAll(brows.Contains);
        return brows is [var one, ..] ? new Brows(one.Color, (one.Center.Y - eye.Y) * _place.M22, p => Fill(p, brows)) : null;
    }

    /// <summary>Removes the mouth with its tongue, and tells where it was; without one, the place below the nose.</summary>
    private Vector2 TakeMouth(Vector2 eye, Rect skull)
    {
        var mouth = _parts.Where(part => part.MayBeMouth && part.Center.Y < eye.Y - 3).MinBy(static part => part.Center.Y);
        if (mouth is null)
            return new(HeadPart.Middle, _parts.Where(part => part.IsInMiddle && part.IsSmall && part.Center.Y < eye.Y)
                .Select(static part => part.Area.Bottom).DefaultIfEmpty((eye.Y + skull.Bottom) / 2).Min() - 1);
        _parts.RemoveAll(part => part == mouth || (part.IsInMiddle && part.Center.Y < mouth.Area.Top && part.Area.Width <= mouth.Area.Width));
        return mouth.Center;
    }

    /// <summary>What turns with the face: a snout in the middle and what is on it. Hair and ears stay.</summary>
    private List<HeadPart> Snout(Vector2 eye, Rect skull)
    {
        var snout = new List<HeadPart>();
        foreach (var part in _parts)
            if (part.Center.Y < eye.Y && part.Area.Width < skull.Width * 0.7f
                && (part.IsInMiddle || snout.Exists(below => below.Area.Contains(part.Center) && below.Area.Width > part.Area.Width)))
                snout.Add(part);
        return snout;
    }

    /// <summary>All people of the pictures share the same colours of skin and hair; here they get their own.</summary>
    private void Dress(Look look)
    {
        var own = new Dictionary<Color, Color>
        {
            [s_skin] = look.Fur,
            [s_ear] = look.Fur.Darker(0.08f),
            [s_nose] = look.Fur.Darker(0.2f),
            [s_wrinkle] = look.Fur.Darker(0.2f),
            [s_hair] = look.Hair,
            [s_beard] = look.Hair.Darker(0.08f),
            [s_brow] = look.Hair.Darker(0.15f),
        };
        for (var i = 0; i < _parts.Count; i++)
            _parts[i] = _parts[i] with { Color = own.GetValueOrDefault(_parts[i].Color, _parts[i].Color) };
    }

    /// <summary>From behind, people have hair where their face is.</summary>
    private static IEnumerable<HeadPart> Haired(List<HeadPart> parts, Look? look)
    {
        var (skin, hair) = look is null ? (s_skin, s_hair) : (look.Fur, look.Hair);
        Color[] face = [skin, skin.Darker(0.2f), s_nose];
        return parts.Select(part => face.Contains(part.Color) ? part with { Color = hair } : part);
    }

    private LoosePart TakeEar(EarCut cut, int side, ref List<HeadPart> head)
    {
        (head, var ear) = cut.Take(head, side);
        var joint = Vector2.Transform(cut.JointOf(side), _place);
        return new LoosePart(side < 0 ? "earL" : "earR", joint, Vector2.Transform(cut.TipOf(side), _place) - joint, BodyParts.Part("ear", 320, 320, new(0.5f, 0.5f), p => p.At(-joint.X, -joint.Y, p => Fill(p, ear))))
        {
            IsInFront = cut.Own is not null,
            Swings = 3.4f,
        };
    }

    private Attachment Draw(string name, HeadPart[] parts) => BodyParts.Part(name, 360, 420, new(0.5f, 0.15f), p => Fill(p, parts));

    private void Fill(Painter p, IEnumerable<HeadPart> parts) => p.At(_place, p =>
    {
        foreach (var part in parts)
            p.Fill(part.Shape, part.Color);
    });

    [GeneratedRegex("<path fill=\"(#[0-9a-fA-F]+)\" d=\"([^\"]+)\"")]
    private static partial Regex Path();
}
