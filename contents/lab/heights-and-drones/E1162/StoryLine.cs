namespace Tovana.Contents.Exp.E1162;

/// <summary>The zip line in a film, between two trees. Vezez stands at its beginning, and the koala at its end.</summary>
internal sealed class StoryLine
{
    private const float PostX = 430, Deck = SlothOnARope.Deck, Margin = 0.18f, BelowRope = 55, InSeat = 16;

    private readonly Vector2 _top, _end;
    private readonly Actor[] _seat;
    private int _at;

    /// <param name="raisedLeft">How high the block is on which the near post stands; 0 for none.</param>
    /// <param name="raisedRight">The same for the far post.</param>
    /// <param name="at">Where the seat hangs: 0 is its beginning, 1 its end.</param>
    public StoryLine(Storyboard story, float raisedLeft, float raisedRight, int at = 0)
    {
        (Story, _at) = (story, at);
        foreach (var (x, raised) in new[] { (-PostX, raisedLeft), (PostX, raisedRight) })
        {
            if (raised > 0)
                story.Add(ZipLine.Block, new(x, Deck + (raised / 2)), raised, order: 1);
            story.Add(ZipLine.Post, new(x, Deck + raised + (ZipLine.PostHeight / 2)), ZipLine.PostHeight, order: 1);
        }
        Vector2 left = new(-PostX, Deck + raisedLeft + ZipLine.PostHeight - 26), right = new(PostX, Deck + raisedRight + ZipLine.PostHeight - 26);
        var rope = ZipLine.Rope(right - left);
        story.Add(rope, (left + right) / 2, rope.Size.Y, order: 3);
        (_top, _end) = (Vector2.Lerp(left, right, Margin), Vector2.Lerp(left, right, 1 - Margin));
        _seat =
        [
            story.Add(ZipLine.Pulley, Hook - new Vector2(0, 14), ZipLine.PulleyHeight * 0.7f, order: 4),
            story.Add(ZipLine.Seat, Hook - new Vector2(0, BelowRope + (ZipLine.SeatHeight / 2)), ZipLine.SeatHeight, order: 4),
            story.Add(ZipLine.Belt, Hook - new Vector2(0, BelowRope + (ZipLine.SeatHeight / 2)) + ZipLine.BeltAt, ZipLine.Belt.Size.Y, order: 6),
        ];
        Vezez = story.Add(Cast.Vezez, x: -640, y: Deck, size: 0.9f, order: 2);
        Koala = story.Add(Guests.Get("koala"), x: 640, y: Deck, size: 0.8f, order: 2);
    }

    public Actor Vezez { get; }
    public Actor Koala { get; }

    private Storyboard Story { get; }

    private Vector2 Hook => _at == 0 ? _top : _end;

    /// <summary>Where the feet are of whoever sits on it.</summary>
    private Vector2 Place => Hook - new Vector2(0, ZipLine.SeatDepth - InSeat);

    /// <summary>Somebody who sits on it from the start.</summary>
    public Actor Seat(SkeletonData friend, float size) => Story.Add(friend, Place.X, Place.Y, size, order: 5).Wear(ZipLine.Helmet).Stay("sit");

    /// <summary>Somebody gets on.</summary>
    public void Board(Actor friend)
    {
        friend.Wear(ZipLine.Helmet).Hop(Place);
        Story.Wait(0.6f);
        friend.Stay("sit");
    }

    /// <summary>Somebody who sits on it rides along, down to the end, 1, or is pulled up to the beginning, 0.</summary>
    public void Move(Actor rider, int to, float seconds)
    {
        var from = Hook;
        _at = to;
        foreach (var part in _seat.Append(rider))
            part.Slide(part.Middle + Hook - from, seconds);
    }
}
