namespace Tovana.Contents.Social.Faces;

/// <content>How friends come near, so that one sees nothing but their faces, and how they step back.</content>
public abstract partial class FaceStage
{
    private const int NearOrder = 50, TableOrder = 70, CardOrder = 80;
    private const float NearSize = 2.35f, NeckAt = -115, FriendsApart = 690, CardsApart = 310, CardsAt = -395, TableEdge = -270, TableWay = 300, NearSeconds = 0.7f, TopicAt = 300, TopicWidth = 240, TopicHeight = 190, TopicSize = 130;

    private readonly Dictionary<SkeletonRenderer, OpenFace> _faces = [];
    private readonly Dictionary<SkeletonRenderer, (Vector3 Place, float Turn, int Order)> _before = [];
    private Node _table = null!, _topic = null!;
    private ParticleSystem _burst = null!;

    /// <summary>Comes near, each without the parts that will be asked for.</summary>
    private async Task ComeNear()
    {
        SoundLoader.PlaySfxFromKey(Faces_SoundKey.open);
        _table = new Node("table", Node) { LocalPosition = new(0, -TableWay, 0) };
        _burst = Node.Effect(Particles.Burst, order: CardOrder + 1);
        _table.AddTabletop(Colors.Wood, TableOrder, TableEdge);
        _table.MoveYTo(0, NearSeconds);
        var friends = questions.Select(static question => question.Who).Distinct().OrderBy(static friend => friend.Node.Position.X).ToArray();
        foreach (var (friend, spot) in friends.Zip(Arrange.Row(friends.Length, FriendsApart)))
        {
            _before[friend] = (friend.Node.LocalPosition, friend.Skeleton.ScaleX, friend.SortingOrder);
            friend.State.Set(0, "idle", loop: true);
            (friend.Skeleton.ScaleX, friend.SortingOrder) = (1, NearOrder);
            var (scale, neck) = (NearSize / friend.Size, friend.Bone("head").Position.Y - friend.Node.Position.Y);
            friend.Node.ScaleTo(scale, NearSeconds);
            friend.Node.MoveTo(new Vector2(spot.X, NeckAt - (neck * scale)), NearSeconds);
        }
        await Pause(NearSeconds);
        // Between two, or beside one.
        _topic = Node.Picture(topic.On(Things.ThoughtBubble(TopicWidth, TopicHeight, tail: -1), new(TopicSize)), new(friends.Length > 1 ? 0 : FriendsApart / 2, TopicAt), order: NearOrder + 1).Node;
        _topic.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(Faces_SoundKey.gone);
        foreach (var friend in friends)
            _faces[friend] = OpenFace.Of(friend);
        foreach (var question in questions)
        {
            foreach (var part in Enum.GetValues<FacePart>())
                if (!questions.Any(other => other.Who == question.Who && other.Part == part))
                    _faces[question.Who].Set(part, question.Right);
            _faces[question.Who].Set(question.Part, null);
        }
    }

    /// <summary>As long as parts are missing nobody moves: one looks at nothing but the faces.</summary>
    private void HoldStill(bool isStill)
    {
        foreach (var friend in _faces.Keys)
            Tween.Between(friend.TimeScale, isStill ? 0 : 1, FadeSeconds, now => friend.TimeScale = now).On(friend.Node);
    }

    private async Task StepBack()
    {
        _table.MoveBy(new(0, -TableWay), NearSeconds);
        foreach (var (friend, (place, turn, order)) in _before)
        {
            (friend.Skeleton.ScaleX, friend.SortingOrder) = (turn, order);
            friend.Node.ScaleTo(1, NearSeconds);
            friend.Node.MoveLocalTo(place, NearSeconds);
        }
        await Pause(NearSeconds);
    }

    /// <summary>The cards lie on the table before the face that needs one of them.</summary>
    private FaceCard[] LayOut(FaceQuestion question, OpenFace face)
    {
        var looks = question.Others.Select(static other => other.Look).Append(question.Right).ToList();
        looks.ExListShuffle();
        SoundLoader.PlaySfxFromKey(Faces_SoundKey.card);
        return [.. looks.Zip(Arrange.Row(looks.Count, CardsApart), (look, spot) =>
        {
            var card = FaceCard.Add(Node, face, question.Part, look, new(question.Who.Node.Position.X + spot.X, CardsAt), CardOrder);
            card.Node.PopUp(PopSeconds);
            return card;
        })];
    }
}
