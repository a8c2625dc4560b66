namespace Tovana.Modules.Common.Plavo.NumberInput;

/// <summary>The keys of a number pad.</summary>
public enum EButtonType
{
    No0,
    No1,
    No2,
    No3,
    No4,
    No5,
    No6,
    No7,
    No8,
    No9,
    Erase,
    Confirm,
}
