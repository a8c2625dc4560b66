using Tovana.Contents.Math.MN509.Scripts;

namespace Tovana.Contents.Math.MN509;

/// <summary>Two lines of monsters wait at the fair. The child taps the longer or the shorter one, and that one may ride.</summary>
public sealed class MN509_Stage : ChoiceRound
{
    private const float WalkSpeed = 1000;

    public MN509_Line up = null!, down = null!;

    /// <summary>Whether more are asked for, or fewer.</summary>
    public bool isUpCount;

    public Attraction ride = null!;

    /// <summary>Where the ride is.</summary>
    public Vector3 rideAt;

    public ParticleSystem goodEffect = null!;

    /// <summary>The keys of the question, and of what is said about the answer.</summary>
    public string question = "", result = "";

    protected override IReadOnlyList<Node> Choices => [up.Node, down.Node];

    protected override Node Answer => Winner.Node;

    private MN509_Line Winner => up.monsters.Length > down.monsters.Length == isUpCount ? up : down;

    protected override void SetUp()
    {
        Game.Screen.MainCamera!.Node.Position = Vector3.Zero;
        up.Hide();
        down.Hide();
    }

    protected override async Task Ask()
    {
        SoundLoader.PlaySfxFromKey(MN509_SoundKey.mn509_04_ticketbooth);
        await Task.WhenAll(up.Come(), down.Come());
        await Say(question);
    }

    protected override void Refuse(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MN509_SoundKey.c0162_04_boing);
        (Winner == up ? down : up).Play("wrong");
    }

    protected override async Task Celebrate()
    {
        SoundLoader.PlaySfxFromKey(MN509_SoundKey.mn509_03_successtouch);
        Winner.Play("correct");
        (Winner == up ? down : up).Lose();
        goodEffect.PlayOnce(Winner.Node.Position + new Vector3(0, 100, 0));
        await Pause(1);
        await Explain(result, [.. Winner.monsters.Select(static monster => monster.Node)]);
        await GetIn();
        SoundLoader.PlaySfxFromKey(MN509_SoundKey.mn401_13_laugh);
        SoundLoader.PlaySfxFromKey(ride.Sound);
        await ride.Go();
        await Say(MN509_SoundKey.mn509_02_clear);
    }

    /// <summary>They walk to the ride, and the camera goes along.</summary>
    private async Task GetIn()
    {
        Game.Screen.MainCamera!.Node.MoveTo(rideAt, 2.6f).Ease(Ease.InOutQuad);
        var walks = new List<Task>();
        foreach (var (i, monster) in Winner.monsters.Index())
        {
            walks.Add(Sit(monster, i));
            await Pause(0.12f);
        }
        await Task.WhenAll(walks);
        await Pause(0.5f);
    }

    private async Task Sit(MN509_Monster monster, int seat)
    {
        await monster.Walk(ride.Seats[seat].Position, WalkSpeed);
        ride.Take(monster.Node, seat);
        SoundLoader.PlaySfxFromKey(MN509_SoundKey.mn509_05_linestep02_03);
    }
}
