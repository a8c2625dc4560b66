namespace Tovana.Contents.Math.MO420;

/// <summary>A choir sings seven songs in a theatre, first on four seats, then on five.</summary>
public sealed class MO420Scene : Lecture
{
    private const float SeatsY = 75, GroundY = -512, PersonHeight = 235, PeopleApart = 150, GroupsApart = 60;

    /// <summary>Their hats are beyond their height.</summary>
    private static readonly string[] s_hats = ["dwarf", "witch", "snowman"];

    /// <summary>The first and the second part of the sum are among the groups.</summary>
    private static readonly (int First, int Second, string Sum, (string Who, int Count)[] Groups)[] s_songs =
    [
        (3, 1, MO420_SoundKey.kr_mo416_na_03, [("cat", 3), ("frog", 2), ("dog", 1)]),
        (2, 2, MO420_SoundKey.kr_mo415_na_10, [("rabbit", 2), ("lion", 1), ("pig", 2)]),
        (1, 3, MO420_SoundKey.kr_mo415_na_04, [("koala", 2), ("mouse", 3), ("tiger", 1)]),
        (1, 4, MO420_SoundKey.kr_mo415_na_12, [("fairy", 1), ("frog", 3), ("dwarf", 4)]),
        (2, 3, MO420_SoundKey.kr_mo415_na_06, [("ghost", 3), ("witch", 2), ("snowman", 1)]),
        (3, 2, MO420_SoundKey.kr_mo415_na_08, [("princess", 1), ("alien", 2), ("robot", 3)]),
        (4, 1, MO420_SoundKey.kr_mo420_na_05, [("raccoon", 3), ("polar bear", 1), ("hamster", 4)]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        foreach (var (i, song) in s_songs.Index())
            scene.Stage<MO420Stage>(stage =>
            {
                var count = song.First + song.Second;
                var isFirstOfRow = i == 0 || Seats(i - 1) != count;
                (count == 4 ? Backdrops.Stage : Backdrops.FairyLand).AddTo(stage.Node);
                (stage.sum, stage.isLastOfRow) = (song.Sum, i < s_songs.Length - 1 && Seats(i + 1) != count);
                (stage.task, stage.full) = count == 4
                    ? (isFirstOfRow ? MO420_SoundKey.FirstSeats : MO420_SoundKey.FourSeats, MO420_SoundKey.kr_mo420_na_02)
                    : (isFirstOfRow ? MO420_SoundKey.kr_mo420_na_03 : MO420_SoundKey.FiveSeats, MO420_SoundKey.kr_mo420_na_04);
                stage.curtain = stage.Node.StageCurtain(isOpen: i == 0 || !isFirstOfRow);
                stage.seats = MO420Seats.Add(stage.Node, count, new(0, SeatsY), count == 4 ? Colors.Red : Colors.Blue);
                stage.number = stage.Node.NumberSign(count, new(0, 340), 150, order: 810).Node;
                stage.groups = [.. Groups(stage.Node, Game.Current.Random.Shuffle(song.Groups), song.First, song.Second)];
                stage.song = stage.Node.Effect(Particles.Notes, at: new(600, SeatsY), order: 50);
            });
    }

    private static int Seats(int song) => s_songs[song].First + s_songs[song].Second;

    private static IEnumerable<MO420Peoples> Groups(Node stage, (string Who, int Count)[] groups, int first, int second)
    {
        var x = -((groups.Sum(static group => group.Count) * PeopleApart) + ((groups.Length - 1) * GroupsApart)) / 2;
        var seated = new List<int> { first, second };
        foreach (var (who, count) in groups)
        {
            var width = count * PeopleApart;
            // Of two equal groups the first one is the first part.
            var isRight = seated.Remove(count);
            yield return Group(stage, who, count, x + (width / 2), isRight, fromRight: isRight && count == second && (first != second || seated.Count == 0));
            x += width + GroupsApart;
        }
    }

    private static MO420Peoples Group(Node stage, string who, int count, float x, bool isRight, bool fromRight)
    {
        var node = new Node($"{count} {who}", stage) { LocalPosition = new(x, GroundY + (PersonHeight / 2), 0) };
        node.Area(new(count * PeopleApart, PersonHeight + 30));
        var (singer, height) = (Guests.Get(who), s_hats.Contains(who) ? PersonHeight * 0.78f : PersonHeight);
        return node.Add<MO420Peoples>(group =>
        {
            group.people = [.. Arrange.Row(count, PeopleApart).Select(at =>
                node.Figure(singer, at - new Vector2(0, PersonHeight / 2), height: height, order: 30).Node.Add<MO420People>())];
            group.count = node.NumberSign(count, new(0, (PersonHeight / 2) + 50), 80, order: 35).Node;
            (group.correct, group.fromRight) = (isRight, fromRight);
            node.Add<LoosePiece>();
            foreach (var person in group.people)
                BrightEdge.Add(person.Node.Get<SkeletonRenderer>()!, node, isSeenInHand: false);
        });
    }
}
