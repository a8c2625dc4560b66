namespace Tovana.Stock;

/// <summary>
/// A moment of a story on a card: who is there, how they feel, what they do, and what lies about. What comes later stands before what came earlier.
/// </summary>
/// <param name="ground">The colour of the place; it stays pale, so that the faces are what one sees.</param>
/// <param name="height">Friends are as large as it allows; things keep the heights that are asked for.</param>
public sealed class StoryPicture(Color ground, float width = 400, float height = 340)
{
    private const float Border = 12, Radius = 34, EyeRoom = 10;

    private readonly float _friendSize = height / 485, _feet = height / 10, _floor = height / 4;
    private readonly List<Action<Painter>> _parts = [];
    private string _name = "";

    /// <summary>One of several to choose from, which lie below what happens.</summary>
    public static StoryPicture Card(Color ground) => new(ground, 330, 280);

    /// <summary>Somebody who stands there.</summary>
    /// <param name="who">Any figure; it looks to the right when it does something.</param>
    /// <param name="x">Its feet, seen from the middle of the picture.</param>
    /// <param name="mood">What its face says, whatever it does.</param>
    /// <param name="doing">The name of an animation.</param>
    /// <param name="moment">The moment of that animation, from 0 to 1.</param>
    /// <param name="looksLeft">Whether it is turned round.</param>
    /// <param name="up">How high above the ground it is.</param>
    /// <param name="looks">Where its eyes go, each way from -1 to 1; before it lies 1.</param>
    /// <param name="dress">Gives it a thing or a hat.</param>
    public StoryPicture Friend(SkeletonData who, float x, Mood mood = Mood.Calm, string doing = "idle", float moment = 0.4f, bool looksLeft = false, float up = 0, float size = 1, Vector2? looks = null, Action<Skeleton>? dress = null)
    {
        var figure = who.At(doing, (who.FindNearestAnimation(doing)?.Length ?? 0) * moment, figure =>
        {
            figure.Feel(mood);
            if (looks is { } way)
                figure.Overlay = Expression.Of(figure).With(way * EyeRoom);
            dress?.Invoke(figure);
        });
        size *= _friendSize;
        return Add($"{who.Name} {mood} {doing}", p => p.At(Matrix3x2.CreateScale(looksLeft ? -size : size, size) * Matrix3x2.CreateTranslation(x, _feet + up - (height / 2)), p => figure.Draw(p, Color.White)));
    }

    /// <summary>Two who hug; the first one stands at the left.</summary>
    public StoryPicture Hug(SkeletonData one, SkeletonData other, float x = 0, Mood mood = Mood.Glad) =>
        Friend(one, x - (one.HugRoom() * _friendSize), mood, "hug").Friend(other, x + (other.HugRoom() * _friendSize), mood, "hug", looksLeft: true);

    /// <summary>A thing of this height that stands on the ground.</summary>
    /// <param name="up">How high above the ground it is.</param>
    public StoryPicture Thing(string picture, float x, float tall, float up = 0) => Thing(Pictures.Get(picture), x, tall, up);

    public StoryPicture Thing(Picture picture, float x, float tall, float up = 0)
    {
        var size = picture.Size * (tall / picture.Size.Y);
        return Add(picture.Name, p => p.Draw(picture, Rect.Around(new(x, _feet + up + ((tall - height) / 2)), size)));
    }

    public Picture ToPicture() => Picture.Draw(_name, width + (2 * Things.ShadowMargin), height + (2 * Things.ShadowMargin), p =>
    {
        var card = Craft.Box(0, 0, width, height, Radius);
        p.Lift(card);
        p.Solid(card, Color.White, 6);
        var view = Craft.Box(0, 2, width - (2 * Border), height - (2 * Border) - 4, Radius - Border);
        p.Within(view, p =>
        {
            p.Fill(view, Color.Lerp(ground, Color.White, 0.62f));
            p.Fill(Craft.Box(0, (_floor - height) / 2, width, _floor), Color.Lerp(ground, Color.White, 0.3f));
            _parts.ForEach(part => part(p));
        });
    });

    private StoryPicture Add(string name, Action<Painter> draw)
    {
        _name = _name.Length == 0 ? name : $"{_name}, {name}";
        _parts.Add(draw);
        return this;
    }
}
