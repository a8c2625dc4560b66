using Tovana.Contents.Math.MM525.Scripts;

namespace Tovana.Contents.Math.MM525;

/// <summary>Vovev watches races beside the road, in four places.</summary>
public sealed class MM525Scene : Lecture
{
    private const float FarLane = -365, NearLane = -490, Away = -1458, CardHeight = 250, CardsApart = 500;

    /// <summary>The middle of the boards.</summary>
    private static readonly Vector2 s_cards = new(-100, 190), s_question = new(600, 200);

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Meadow.WithRoad, ["truck", "car"], Fast: 1, AsksForFast: true, MM525_SoundKey.kr_mm525_na3_01, MM525_SoundKey.kr_mm525_na3_11),
        new(Backdrops.Orchard.In(Season.Autumn).WithRoad, ["bus", "police car"], Fast: 0, AsksForFast: true, MM525_SoundKey.Park, MM525_SoundKey.kr_mm525_na3_12),
        new(Backdrops.Beach.WithRoad, ["truck", "taxi"], Fast: 1, AsksForFast: false, MM525_SoundKey.kr_mm525_na3_02, MM525_SoundKey.kr_mm525_na3_13),
        new(Backdrops.SnowField.WithRoad, ["bus", "fire engine"], Fast: 1, AsksForFast: false, MM525_SoundKey.Snow, MM525_SoundKey.kr_mm525_na3_09),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Purple);
        foreach (var round in s_rounds)
            scene.Stage<MM525_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                stage.character = stage.Node.Figure(Cast.Vovev, new(560, -250), 0.8f, order: 4);
                stage.cars = [.. round.Cars.Select((name, lane) => stage.Node.Figure(Vehicles.Get(name), new(Away, lane == 0 ? FarLane : NearLane), lane == 0 ? 0.74f : 0.82f, order: 10 + (lane * 10)))];
                stage.answers = [.. round.Cars.Zip(Arrange.Row(round.Cars.Length, CardsApart).ExShuffle(), (name, at) => Answer(stage.Node, name, at + s_cards))];
                stage.question = stage.Node.Picture(Things.Numeral("?", Colors.Purple).InBubble(0), s_question, 190, order: 6).Node;
                stage.smallParticle = stage.Node.Effect(Particles.Stars, order: 60);
                stage.clearParticle = stage.Node.Effect(Particles.Clear, order: 100);
                (stage.fast, stage.asksForFast, stage.announcement, stage.explanation) = (round.Fast, round.AsksForFast, round.Announcement, round.Explanation);
            });
    }

    /// <summary>A vehicle on a board beside the road.</summary>
    private static Node Answer(Node stage, string name, Vector2 at)
    {
        var card = stage.Picture(Things.Card(color: Colors.Purple, width: CardsApart * 0.8f), at, CardHeight, order: 5).OnPosts().Node;
        var look = Vehicles.Get(name).ToPicture();
        card.Picture(look, default, MathF.Min(CardHeight * 0.72f, CardsApart * 0.54f * look.Size.Y / look.Size.X), order: 6);
        card.Area(new(CardsApart * 0.85f, CardHeight));
        return card;
    }

    private sealed record Round(Backdrop Place, string[] Cars, int Fast, bool AsksForFast, string Announcement, string Explanation);
}
