namespace Tovana.Contents.Math.MM408;

/// <summary>Somebody on a hot day: hot on dry ground with empty hands, cool with anything in hand or in the water, and also when carried over it.</summary>
public sealed class MM408_Character : ItemFriend
{
    private static readonly Picture s_sweat = Pictures.Get("sweat droplets");

    /// <summary>What is heard of a friend who is hot, and of one who is cool.</summary>
    public string hotSound = "", coolSound = "";

    /// <summary>Whether it makes a sound instead of speaking.</summary>
    public bool isAnimal;

    private bool? _looksCool;
    private double _heardUntil;

    private bool IsCool => Item is not null || IsOverWater;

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
        if (_looksCool == IsCool)
            return;
        _looksCool = IsCool;
        Figure.Feel(IsCool ? Mood.Glad : Mood.Tired);
        if (Item is null)
            Figure.Put(Fit.Eyes, IsCool ? null : s_sweat, 70, new(112, 62));
    }
}
