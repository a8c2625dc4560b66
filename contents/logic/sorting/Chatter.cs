namespace Tovana.Contents.Logic.Sorting;

/// <summary>Lets a thing without lips be seen to speak: its lid claps, or its door swells, as long as its line is heard.</summary>
public sealed class Chatter : Component
{
    private const float ClapSeconds = 0.26f;

    private SoundClip? _line;
    private float _time;

    /// <summary>Gets how far the mouth is open, from 0 to 1, and 0 when all is said.</summary>
    public Action<float> Move { get; set; } = static _ => { };

    /// <summary>Whether it speaks.</summary>
    public bool IsHeard => _line is not null;

    /// <summary>It says the line that has just begun.</summary>
    public void Begin() => (_line, _time) = (SoundManager.Instance.Line, 0);

    protected override void OnUpdate()
    {
        if (_line is null)
            return;
        _time += Game.Clock.Step;
        if (_time >= _line.Length || SoundManager.Instance.Line != _line)
            _line = null;
        Move(IsHeard ? MathF.Abs(MathF.Sin(_time * MathF.PI / ClapSeconds)) : 0);
    }
}
