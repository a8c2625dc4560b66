namespace Tovana.Contents.Math.MM408;

/// <summary>Somebody on a hot day: hot in the sun with empty hands, cool with anything in hand, in the water or under a tree, and also when carried there.</summary>
public sealed class MM408_Character : ItemFriend
{
    private static readonly Picture s_sweat = Pictures.Get("sweat droplets");

    /// <summary>What is heard of a friend who is hot, and of one who is cool.</summary>
    public string hotSound = "", coolSound = "";

    /// <summary>Whether it makes a sound instead of speaking.</summary>
    public bool isAnimal;

    /// <summary>Whoever was put under a tree has its shade, however the land passes by.</summary>
    private bool _isInShade;

    private bool? _looksCool;
    private double _heardUntil;

    /// <summary>Whether it is cool here also for whoever has nothing in hand.</summary>
    public bool IsAtCoolPlace => IsOverWater || _isInShade;

    private bool IsCool => Item is not null || IsAtCoolPlace;

    /// <summary>Whoever still speaks is not interrupted. An animal is heard beside all else.</summary>
    public void PlaySound()
    {
        var key = IsCool ? coolSound : hotSound;
        if (!isAnimal)
            SoundLoader.PlayFromKeyIfNonePlaying(key);
        else if (Game.Clock.Time >= _heardUntil)
            _heardUntil = Game.Clock.Time + SoundLoader.PlaySfxFromKey(key);
    }

    protected override void Dress(bool isInWater)
    {
        base.Dress(isInWater);
        _looksCool = null;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (IsDragging || IsGoingHome)
            _isInShade = Node.FindAbove<MM408_Stage>()!.Shade.Holds(Node.Position);
        if (_looksCool == IsCool)
            return;
        _looksCool = IsCool;
        Figure.Feel(IsCool ? Mood.Glad : Mood.Tired);
        if (Item is null)
            Figure.Put(Fit.Eyes, IsCool ? null : s_sweat, 70, new(112, 62));
    }
}
