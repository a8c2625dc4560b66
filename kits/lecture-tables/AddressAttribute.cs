namespace Tovana.Modules.Common.Selk;

/// <summary>Where the table of a type lies.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class AddressAttribute(string address) : Attribute
{
    public string Address { get; } = address;
}
