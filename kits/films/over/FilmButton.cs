namespace Tovana.Modules.Common.BrovanBase;

/// <summary>
/// A big button that comes, waits until the child presses it, and goes again: to answer a call, to start a machine, to give a high five.
/// <c>await button.Press(task, Visit)</c> is a turn of its own.
/// </summary>
public sealed class FilmButton : Component
{
    /// <summary>The feathers of a wing, from the lowest to the highest: how each leans, and how large it is.</summary>
    private static readonly (float Turn, float Length, float Width)[] s_quills = [(-82, 260, 84), (-64, 330, 92), (-46, 372, 96), (-28, 350, 92), (-10, 290, 84)];

    /// <summary>The fingers from the thumb on: where each begins, how it leans, and how long it is.</summary>
    private static readonly (Vector2 At, float Turn, float Length)[] s_fingers =
        [(new(-50, -90), 56, 84), (new(-58, -4), 18, 108), (new(-8, 14), 5, 130), (new(42, 12), -7, 122), (new(88, -10), -20, 90)];

    private const float RiseWay = 500, RiseSeconds = 0.5f, HandHeight = 400;

    /// <summary>How much room a friend takes beside an open hand, or below it, with the hand itself.</summary>
    private static readonly Vector2 s_beside = new(1000, 700), s_below = new(400, 1000);

    /// <summary>Whether it is gone as soon as it is pressed, because one sees at once what comes of it.</summary>
    public bool goesAtOnce;

    private string _sound = "";
    private bool _isThere;

    /// <param name="sound">What is heard when it is pressed.</param>
    public static FilmButton Add(Node parent, Picture picture, Vector2 at, float height, string sound, int order = 0)
    {
        var node = parent.Picture(picture, at, height, order).Node;
        node.IsSwitchedOn = false;
        return node.Add<FilmButton>(button => button._sound = sound);
    }

    /// <summary>A friend's open hand, for a high five.</summary>
    /// <param name="fur">The colour of the friend.</param>
    /// <param name="isOnLeft">Whether it is the hand that one sees to the left of the friend. Thumbs point to who has them.</param>
    /// <param name="isAbove">Whether the friend is below it, and not beside it, as where several hands are held up.</param>
    public static FilmButton HighFive(Node parent, Color fur, Vector2 at, bool isOnLeft = false, bool isAbove = false)
    {
        var hand = Add(parent, Hand(fur, isOnLeft), at, HandHeight, Mission_SoundKey.e0263_08_hifive);
        return isAbove ? hand.WithFriend(s_below, new(0, (HandHeight - s_below.Y) / 2)) : hand.WithFriend(s_beside, new((isOnLeft ? 1 : -1) * (s_beside.X - HandHeight) / 2, 0));
    }

    /// <summary>The same of somebody who has wings. It reaches to the side from where the friend stands.</summary>
    public static FilmButton WingFive(Node parent, Color feathers, Vector2 at, int order) => Add(parent, Wing(feathers), at, 300, Mission_SoundKey.e0263_08_hifive, order).WithFriend(s_beside, new((HandHeight - s_beside.X) / 2, 0));

    /// <summary>Comes before its turn: while somebody asks for it, so that the child sees what the line names.</summary>
    public void Come()
    {
        _isThere = true;
        Exp_TweenAni.ObjectShowTween(Node);
    }

    /// <summary>The same, but it slides up from below the screen.</summary>
    public void Rise()
    {
        Node.IsSwitchedOn = _isThere = true;
        var there = Node.LocalPosition.Y;
        Node.ExSetLocalPositionY(there - RiseWay);
        Node.MoveLocalYTo(there, RiseSeconds).Ease(Ease.OutBack);
    }

    /// <summary>Comes while this line asks for it, and ends with the child's press, which needn't wait for the end of the line.</summary>
    /// <param name="request">The key of the line.</param>
    public async Task Press(string request, CancellationToken token)
    {
        Come();
        SoundLoader.PlayFromKey(request);
        await Press(token, request);
    }

    /// <summary>The same where nothing has to be said before it.</summary>
    /// <param name="task">The key of the line that asked for it, unless that was said last.</param>
    public async Task Press(CancellationToken token, string task = "")
    {
        if (!_isThere)
            Come();
        await Node.FindAbove<StageBase>()!.Touch(Node, task, token);
        Go();
    }

    /// <summary>Goes as if it was pressed here, after a turn of the stage in which it was one of several.</summary>
    public void Go()
    {
        _isThere = false;
        SoundLoader.PlaySfxFromKey(_sound);
        if (goesAtOnce)
            Node.IsSwitchedOn = false;
        else
            Exp_TweenAni.ObjectHideTween(Node);
    }

    /// <summary>Whoever touches the friend's own hand has given the five as well.</summary>
    private FilmButton WithFriend(Vector2 size, Vector2 middle)
    {
        Node.Area(size, middle);
        return this;
    }

    private static Picture Hand(Color fur, bool isOnLeft) => Picture.Draw($"open hand {fur}{(isOnLeft ? " on the left" : "")}", 380, 400, p =>
    {
        var side = isOnLeft ? -1 : 1;
        var palm = fur.Lighter(0.35f);
        var hand = Fingers(side, 58).Aggregate(Shape.Box(Rect.Around(new(side * 14, -72), new(206, 208)), 84), static (whole, finger) => whole.Add(finger));
        // A white edge keeps it apart from whoever holds it up.
        p.Stroke(hand, Color.White, 26);
        p.Solid(hand, fur, 12);
        p.Fill(Shape.Ellipse(Rect.Around(new(side * 16, -80), new(136, 124))), palm);
        foreach (var finger in Fingers(side, 26))
            p.Fill(finger, palm);
    });

    private static IEnumerable<Shape> Fingers(int side, float thickness) => s_fingers.Select(finger =>
        Shape.Box(new(-thickness / 2, -thickness / 2, thickness, finger.Length + thickness), thickness / 2)
            .Transform(Matrix3x2.CreateRotation(finger.Turn * MathF.PI / 180) * Matrix3x2.CreateTranslation(finger.At) * Matrix3x2.CreateScale(side, 1)));

    private static Picture Wing(Color feathers) => Picture.Draw($"open wing {feathers}", 460, 460, p =>
    {
        // It begins at the shoulder, at the lower left, and opens like a fan.
        var shoulder = new Vector2(-170, -170);
        var quills = s_quills.Select(quill => Shape.Box(new(-quill.Width / 2, 0, quill.Width, quill.Length), quill.Width / 2)
            .Transform(Matrix3x2.CreateRotation(quill.Turn * MathF.PI / 180) * Matrix3x2.CreateTranslation(shoulder))).ToArray();
        var wing = quills.Aggregate(Shape.Circle(shoulder, 52), static (whole, quill) => whole.Add(quill));
        p.Stroke(wing, Color.White, 26);
        foreach (var (i, quill) in quills.Index())
            p.Solid(quill, feathers.Lighter(i % 2 * 0.18f), 10);
        p.Fill(Shape.Circle(shoulder + new Vector2(34, 34), 92), feathers);
    });
}
