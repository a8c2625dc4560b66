namespace Tovana.Contents.Math.MN408.Scripts;

/// <summary>What a friend does; each name is that of the animation.</summary>
public enum ECharacterAnimation
{
    clear,
    correct,
    correct2,
    default01,
    default02,
    eat_apple,
    eat_carrot,
    eat_peach,
    eat_orange,
    eat_pineapple,
    eat_strawberry,
    eat_banana,
    eat_watermelon,
    stay,
    turn_front,
    turn_right,
    walk,
}
