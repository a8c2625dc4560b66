namespace Tovana.Contents.Logic.LM602;

/// <summary>Friends walk about and go through doors. The child recalls where one of them went in last.</summary>
public sealed class LM602_Stage : RecallStage
{
    private const float PopSeconds = 0.4f, BetweenFriends = 0.5f, CheerSeconds = 0.8f, FoundHeight = 190;
    private const int StagesWithTask = 2;

    private static readonly Vector2 s_middle = new(0, -440);

    /// <summary>No light is on behind a wrong door.</summary>
    private static readonly Color s_dim = Color.Rgb(0xB4C0F0);

    /// <summary>The first one is asked for.</summary>
    public List<LM602_Cha> chaList = [];

    /// <summary>Shows whose door is asked for.</summary>
    public Node quizeBox = null!;

    /// <summary>What is said as they come, and when the right one is found.</summary>
    public string look = "", told = "";

    /// <summary>What the one who is asked for has found behind the door.</summary>
    public Picture? found;

    private ParticleSystem _successParticle = null!;

    protected override RecallSounds Sounds { get; } = new(LM602_SoundKey.chaIconOn, LM602_SoundKey.fail, LM602_SoundKey.success);

    protected override float SecondsAfterMistake => 2;

    protected override bool IsOnlyTold => true;

    protected override void Init()
    {
        base.Init();
        quizeBox.IsSwitchedOn = false;
        _successParticle = Node.Effect(Particles.Confetti);
    }

    protected override async Task Show(bool isAgain)
    {
        chaList.ForEach(static friend => friend.StartOver());
        var words = Say(isAgain ? LM602_SoundKey.again : look);
        await Task.WhenAll(chaList.Select(ComeIn));
        // At first the child has to hear what to look for; later it knows.
        if (Index < StagesWithTask)
            await words;
        await Task.WhenAll([words, .. chaList.Select(friend => friend.Go(Visit))]);
    }

    /// <summary>The doors stay where they are; a picture shows who is looked for.</summary>
    protected override Task Offer()
    {
        SoundPlay(Sounds.Choice);
        quizeBox.PopUp(PopSeconds);
        return Pause(PopSeconds);
    }

    protected override Task Withdraw()
    {
        quizeBox.IsSwitchedOn = false;
        return Task.CompletedTask;
    }

    protected override async Task Wrong(BaseClickItem choice)
    {
        var door = (LM602_Door)choice;
        var other = door.chaObj;
        other?.spineAnim.State.PlayOnce("wrong");
        door.Way.Interior.Color = s_dim;
        // Where the one who is asked for has been nobody else is: one would take a little monster for it.
        var words = Say(other?.fail ?? (door.Former == chaList[0] ? chaList[0].fail : door.ShowMonster()));
        // The child may knock at another one meanwhile.
        door.RacastOn(false);
        try
        {
            await Task.WhenAll(door.Way.Open(), words);
        }
        finally
        {
            await door.Way.Close();
            door.HideMonster();
            door.RacastOn(true);
        }
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        var friend = chaList[0];
        friend.spineAnim.Hold(found, FoundHeight);
        await Withdraw();
        await friend.ComeOut(Visit);
        SoundPlay(LM602_SoundKey.fanfare);
        _successParticle.PlayOnce(friend.Node.Position + new Vector3(0, 260, 0));
        friend.spineAnim.State.Set(0, "clear", loop: true);
        await Say(told);
        await (IsLastStage ? Pause(CheerSeconds) : Task.WhenAll(Way.Leave(friend, Visit), ((LM602_Door)choice).Way.Close()));
    }

    private async Task ComeIn(LM602_Cha friend, int place)
    {
        await Pause(place * BetweenFriends);
        await friend.Walk(s_middle + Arrange.Row(chaList.Count, -260)[place], Visit);
    }
}
