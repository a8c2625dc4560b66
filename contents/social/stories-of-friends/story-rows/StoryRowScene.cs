namespace Tovana.Contents.Social.StoryRows;

/// <summary>Some stories, one a stage: the child finds the missing pictures, and hears the whole story.</summary>
public abstract class StoryRowScene : Lecture
{
    private const float RowAt = 175, CardsAt = -330, ListenerX = 620, ListenerAt = -500, ListenerSize = 0.72f, Gap = 16, CardHeight = 370;
    private const int PictureOrder = 20, CardOrder = 60;

    /// <summary>How large all pictures are, without their shadows.</summary>
    protected abstract Vector2 PictureSize { get; }

    /// <summary>Where a picture is let go in a gap.</summary>
    protected virtual Vector2 GapArea => PictureSize;

    protected abstract Color Cover { get; }

    protected abstract IReadOnlyList<Story> Stories { get; }

    /// <summary>How much later than elsewhere the next card comes.</summary>
    protected virtual float CardPause => 0;

    /// <summary>Whether mistakes are written into the child's record.</summary>
    protected virtual bool KeepsMistakes => true;

    /// <summary>Whether the hand brings the right card to its place in every story, and not only in the first one.</summary>
    protected virtual bool ShowsEveryTime => false;

    /// <summary>How long one sees the pictures before anybody speaks.</summary>
    /// <param name="story">Which one it is, from 0.</param>
    protected virtual float LookSeconds(int story) => 1;

    protected sealed override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Cover);
        foreach (var (i, story) in Stories.Index())
            scene.Stage<StoryStage>(stage =>
            {
                SetUp(stage, story);
                (stage.showHandGuideAtAppear, stage.cardPause, stage.lookSeconds, stage.keepsMistakes, stage.showsEveryTime) = (i == 0, CardPause, LookSeconds(i), KeepsMistakes, ShowsEveryTime);
            });
    }

    /// <summary>An empty picture, for a moment of a story.</summary>
    protected StoryPicture Page(Color ground) => new(ground, PictureSize.X, PictureSize.Y);

    /// <summary>Puts something there that holds the pictures: a line, posts, a board.</summary>
    /// <param name="spots">The middles of all pictures, from the left.</param>
    protected abstract void AddHolder(Node stage, IReadOnlyList<Vector2> spots);

    private void SetUp(StoryStage stage, Story story)
    {
        story.Where.AddTo(stage.Node);
        var spots = Arrange.Row(story.Moments.Length, PictureSize.X + Gap).Select(static spot => spot + new Vector2(0, RowAt)).ToArray();
        AddHolder(stage.Node, spots);
        var given = story.Moments.Length - story.Missing;
        stage.given = [.. story.Moments.Take(given).Zip(spots, (moment, spot) => Add(moment, spot, PictureOrder))];
        stage.places = [.. spots.Skip(given).Select(spot =>
        {
            var gap = stage.Node.Picture(Things.Gap(PictureSize.X, PictureSize.Y), spot, PictureSize.Y, PictureOrder).Node;
            gap.Area(GapArea);
            return gap.Add<DropPlace>(static place => place.SizeOf = static _ => 1);
        })];
        Moment[] cards = [.. story.Moments.Skip(given), .. story.Stray is { } stray ? [stray] : Array.Empty<Moment>()];
        // There is more room for them than for the pictures above.
        var size = CardHeight / PictureSize.Y;
        stage.choices = [.. cards.Zip(Arrange.Row(cards.Length, (PictureSize.X + (Gap * 2)) * size), (card, spot) => Add(card, spot + new Vector2(0, CardsAt), CardOrder))];
        stage.choices.ForEach(card => card.LocalScale = new(size));
        stage.answers = [.. stage.choices.Take(story.Missing)];
        stage.listener = stage.Node.Figure(story.Listener, new(ListenerX, ListenerAt), ListenerSize, CardOrder - 5);
        stage.story = story;

        Node Add(Moment moment, Vector2 at, int order)
        {
            var look = moment.Picture.ToPicture();
            var node = stage.Node.Picture(look, at, order: order).Node;
            node.Area(PictureSize);
            return node;
        }
    }
}
