namespace Tovana.Contents.Logic.LM602;

/// <summary>A door to tap. Where nobody else is at home, a little monster lives behind it.</summary>
public sealed class LM602_Door : BaseClickItem
{
    private const float DoorHeight = 350, MonsterHeight = 230, AreaHeight = 420;

    /// <summary>What a little monster may be doing, and what is said of it.</summary>
    private static readonly (string Act, string Words)[] s_moods =
    [
        ("surprise", LM602_SoundKey.monster_0),
        ("greeting", LM602_SoundKey.monster_1),
        ("shout", LM602_SoundKey.monster_2),
        ("dance", LM602_SoundKey.monster_3),
        ("sad", LM602_SoundKey.monster_4),
    ];

    private SkeletonRenderer _monster = null!;

    public Doorway Way { get; private set; } = null!;

    /// <summary>Who went in last and is still there.</summary>
    public LM602_Cha? chaObj { get; set; }

    /// <summary>Who was in there, and has left again.</summary>
    public LM602_Cha? Former { get; set; }

    /// <summary>Where somebody waits for the door to open.</summary>
    public Vector2 Before => Way.Node.Position.AsVector2() - new Vector2(0, 110);

    /// <param name="house">What the door leads into; none where it is in the wall of a room.</param>
    public static LM602_Door Add(Node parent, Vector2 at, Picture? house, Color color, int number, int order)
    {
        var node = new Node($"door {number + 1}", parent) { LocalPosition = new(at, 0) };
        if (house is not null)
            node.Picture(house, new((house.Size.X - SmallHouse.Width) / 2, (house.Size.Y / 2) - 8), order: order);
        // All of the house answers, also its window.
        var width = house?.Size.X ?? SmallHouse.Width;
        node.Area(new(width, AreaHeight), new((width - SmallHouse.Width) / 2, AreaHeight / 2));
        return node.Add<LM602_Door>(door =>
        {
            door.Way = Doorway.AddDoor(node, default, DoorHeight, color, order + 1);
            var monster = Monsters.All[(number * 3 + order) % Monsters.All.Count];
            door._monster = node.Figure(monster, default, height: MonsterHeight, order: order);
            door.Way.Put(door._monster);
            door._monster.Node.IsSwitchedOn = false;
        });
    }

    /// <summary>The monster is only there while the door is open and nobody else is at home. Nobody knows what it will do.</summary>
    /// <returns>The key of what is said of it.</returns>
    public string ShowMonster()
    {
        var (act, words) = Game.Random.Pick(s_moods);
        _monster.Node.IsSwitchedOn = true;
        _monster.State.Set(0, act, loop: true);
        return words;
    }

    public void HideMonster() => _monster.Node.IsSwitchedOn = false;
}
